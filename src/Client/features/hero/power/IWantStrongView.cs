using static com.game.consts.UIGuideConst;
using static com.game.module.Advance.AdvancetipsView;

namespace com.game.module.Power;

/// <summary>Advice on growing: where the player's power comes from, and where levels, gold and bound diamonds are to be had.</summary>
[Guide(UI_GUIDE_STRONGER)]
public sealed partial class IWantStrongView : WindowView<IWantStrongView>
{
    private const uint Levels = 1, Gold = 900003, BoundDiamonds = 900002;

    private static readonly Dictionary<int, Tipstype> tracks = new()
    {
        [UI_GUIDE_WING] = Tipstype.Wing, [UI_GUIDE_MOUNT] = Tipstype.Mount, [UI_GUIDE_TRUMP_MAIN] = Tipstype.Trump, [UI_GUIDE_Guard] = Tipstype.Guard,
        [UI_ShenBing] = Tipstype.ShenBing, [UI_DANCER] = Tipstype.Dancer, [UI_SPELLBOOK] = Tipstype.Spellbook,
    };

    [Child("title")] private Label lbl_title;
    [Child("tabs/ckb_super")] private Toggle ckb_super;
    [Child("tabs/ckb_lvl")] private Toggle ckb_lvl;
    [Child("tabs/ckb_gold")] private Toggle ckb_gold;
    [Child("tabs/ckb_bz")] private Toggle ckb_bz;
    [Child] private SceneObject power;
    [Child] private SceneObject advice;
    [Child] private ModelStage hero;
    [Child] private Label total;
    [Child("power/list/grid")] private RowList superItems;
    [Child("advice/list/grid")] private RowList lvlandGoldItems;

    private TabHost tabs = null!;

    /// <summary>By the guide id of the feature that gives it, without what the stages of a track give.</summary>
    public OrderedDictionary<int, uint> fightPoint { get; private set; } = [];

    public override string url => "UI/IWantStrong/IWantStrong.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UI_GUIDE_STRONGER;

    protected override void Init()
    {
        tabs = new TabHost(WhileOpen, lbl_title,
            new(ckb_super, TabPage.Of(power, superItems.ScrollToStartIfNew), "IWantStrongView_100"),
            new(ckb_lvl, TabPage.Of(advice, () => ShowLvlAndGoldItem(Levels, passedOn: 0)), "IWantStrongView_200"),
            new(ckb_gold, TabPage.Of(advice, () => ShowLvlAndGoldItem(Gold, passedOn: Gold)), "IWantStrongView_300"),
            new(ckb_bz, TabPage.Of(advice, () => ShowLvlAndGoldItem(BoundDiamonds, passedOn: 0)), "IWantStrongView_400"));
    }

    protected override void HandleAfterOpenView()
    {
        hero.ShowHero();
        tabs.Show(ckb_super);
    }

    /// <summary>Each bar is measured against the largest share.</summary>
    protected override void Fill()
    {
        total.Text = $"{MeVo.instance.FightPoint}";
        fightPoint = GatherPower();
        var shares = fightPoint.Keys.Union(tracks.Keys).Where(static feature => FeatureOf(feature) != null)
            .Select(feature => (Feature: feature, Power: fightPoint.GetValueOrDefault(feature) + PowerOfTrack(feature)))
            .OrderByDescending(static share => share.Power).ToList();
        var most = Math.Max(1f, shares[0].Power);
        superItems.Show(shares, (row, share) =>
        {
            ShowFeature(row, new((uint)share.Feature, 0), 0);
            row.Show("btn_go", Guides.Leads(share.Feature));
            row.Get<ProgressBar>("share").Value = share.Power / most;
            row.Text("share/label", share.Power);
        });
    }

    private static OrderedDictionary<int, uint> GatherPower() => new()
    {
        [UI_GUIDE_GEM] = RuneMode.Instance.GetAllEquipGemFightPoint(),
        [UI_GUIDE_WING] = RoleMode.Instance.equipList.LastOrDefault(IsWing)?.equip is [var wing, ..] ? wing.fightPoint : 0,
        [UI_GUIDE_EQUIP] = GoodsConst.GetEquipStrenFightPoint(),
        [UI_GUIDE_MOUNT] = GoodsConst.GetMountFight(),
        [UI_GUIDE_POWER] = PowerMode.Instance.GetBooldPowerTotalValue(),
        [UI_GUIDE_MEDICINE] = MedicineMode.Instance.totalFightValue,
        [UI_GUIDE_POLISH] = GoodsConst.GetAllEquipPolishFightPoint(),
        [UI_GUIDE_SKILL_NORMAl] = SkillMode.Instance.GetNomalSkillFightPoint(),
        [UI_GUIDE_SKILL_REFINE] = SkillMode.Instance.GetRefineSkillFightPoint(),
        [UI_GUIDE_GUILD_SKILL] = GuildMode.Instance.GetGuildSkillFightPoint(),
        [UI_SOUL] = SoulMode.Instance.fightPoint,
        [UI_BOSSBOOK] = BossBookMode.Instance.GetFightPoint(),
    };

    /// <summary>A track that has not begun only promises its power.</summary>
    private static uint PowerOfTrack(int feature) =>
        tracks.TryGetValue(feature, out var kind) && AdvanceTracks.Of(kind) is { Now.Stage: > 0 } track ? track.Power : 0;

    private static bool IsWing(PGoods worn) => BaseDataMgr.instance.Find<SysEquipVo>(worn.goodsId)?.pos == GoodsConst.POS_WING;

    private static SysGuideLimitVo? FeatureOf(long id) => BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)id);

    private void ShowLvlAndGoldItem(uint goodsId, uint passedOn)
    {
        const int stars = 5;
        lvlandGoldItems.Show(GoodsGuideToGetView.GetGoodsData(goodsId).Where(static source => FeatureOf(source.id) != null), (row, source) =>
        {
            ShowFeature(row, source, passedOn);
            for (var star = 1; star <= stars; star++) row.Icon($"stars/{star}", star <= source.star ? "star04" : "star03");
        });
        lvlandGoldItems.ScrollToStartIfNew();
    }

    private static void ShowFeature(ListRow row, GuideSourceItemVO source, uint goodsId)
    {
        var feature = FeatureOf(source.id)!;
        row.Text("name", feature.name);
        row.Text("lvl", $"Lv.{feature.lvl}");
        row.Get<Button>("btn_go").isEnabled = MeVo.instance.Level >= feature.lvl;
        row.OnClick("btn_go", () =>
        {
            ViewManager.CloseAllView(force: false);
            CommonMode.Instance.OpenGoodsGuidePanel((int)source.id, null, goodsId, source);
        });
    }
}
