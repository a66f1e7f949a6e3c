using com.game.module.Advance;
using com.game.module.Ranks;
using com.game.module.Spellbook;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The spellbook is there for the asking. Only its owner sees it.</summary>
public sealed class SpellbookTrack() : CompanionTrack("spellbook", UIGuideConst.UI_SPELLBOOK, GoodsConst.REPOS_SPELLBOOK, GoodsConst.EquipType.SpellbookEquip)
{
    public static readonly SpellbookTrack One = new();

    protected override bool BeginsByItself => false;

    internal override int Ranking => RankMode.SPELLBOOK;

    public static object On(Hero hero, Request_125_1 _) => One.InfoOf(hero);

    public static object On(Hero hero, Request_125_2 request)
    {
        One.Wear(hero, (byte)Math.Min(request.lvl, byte.MaxValue));
        return new SpellbookActiveMsg_125_2 { lvl = request.lvl };
    }

    [Paced]
    public static object On(Hero hero, Request_125_3 request) => new SpellbookAdvanceMsg_125_3 { isDouble = One.Attempt(hero, request.isAutoBuy) };
    public static object On(Hero hero, Request_125_4 _) => One.TakeTalent<SpellbookTalentUpMsg_125_4>(hero);
    public static object On(Hero hero, Request_125_5 _) => One.TakeGrowth<SpellbookGrowUpMsg_125_5>(hero);

    public static object On(Hero hero, Request_125_7 request)
    {
        One.Claim(hero, request.lvl);
        return new SpellbookGetAdvanceRewardMsg_125_7 { lvl = request.lvl };
    }

    public static object On(Hero hero, Request_125_8 request) => One.PutOn<SpellbookPutonEquipMsg_125_8>(hero, request.id);
    public static object On(Hero hero, Request_125_9 request) => One.TakeOff<SpellbookPutoffEquipMsg_125_9>(hero, request.id);

    public static object On(Hero hero, Request_125_10 _)
    {
        One.Begin(hero);
        return new SpellbookGetSpellbookMsg_125_10();
    }

    public static object On(Hero hero, Request_125_11 request) => new SpellbookSkillUpMsg_125_11 { pos = request.pos, newSkill = One.Teach(hero, request.pos) };

    public static void On(Hero hero, PRoleAttr sheet) => sheet.spellbookLvl = One.Of(hero).Look;

    public override TrackStage? StageAt(int level) => FindRow<SysSpellbook>(level) is { } row ? SpellbookMode.StageOf(row) : null;

    protected override object Info(Progress it)
    {
        var info = Told<SpellbookAdvanceInfoMsg_125_1>(it);
        info.talentSkill = FindRow<SysSpellbook>(it.Stage)?.talent_skill ?? 0;
        return info;
    }

    protected override object Lapse() => new SpellbookBlessExpireMsg_125_6();

    protected override void ShowLook(Hero hero, Progress progress) { }
}
