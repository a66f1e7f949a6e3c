/*
 * Shows the kill count of a running streak and how much of its time is left. Update passes the
 * current SeqKillData to UpdateSeqKill, which shows or hides the whole view and sets ring and
 * number. The listener replays the ring's effect when SkillMode reports a kill. UpdateBuffList
 * works apart from this: it compares the level of the streak's buff with the last one seen and
 * plays an effect on the hero.
 */
namespace com.game.module.main;

/// <summary>Counts the kills of a streak, in a ring that drains until the next one is due.</summary>
[InMain(MainPart.Streak), InTemplate(MainView.Template, "seqKill")]
public sealed partial class SeqKillView : BaseView<SeqKillView>
{
    private const uint StreakBuff = 100091;
    private const string Flash = "40701", StreakGrew = "66951";

    [Child("seq")] private Label labKill;
    [Child("time")] private Sprite sliderTime;

    private int countShown;

    /// <summary>None until the buffs have been looked at once.</summary>
    private int? curBuffLvl;

    private ButtonEffect seqEffect => sliderTime.Object.GetOrAdd<ButtonEffect>();

    protected override void Init() => seqEffect.Set(true, new(Flash));

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false);
        WhileOpen.Listen(SkillMode.Instance, DataUpdatedWithParam);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == SkillMode.UpdateSeqKill) seqEffect.Replay();
    }

    public override void Update() => UpdateSeqKill(SkillMode.Instance.SeqKill);

    public void UpdateSeqKill(SeqKillData? seqKill)
    {
        // No data, no kills or no cooldown gives -1, which hides the view. With endTime 105, the
        // clock at 102 and cd 5, 3 seconds are left and the ring is filled to 0.6.
        var left = seqKill is { count: > 0, cd: > 0 } ? seqKill.endTime - (float)Clock.RealTime : -1;
        gameObject!.SetActive(left >= 0);
        if (left < 0) return;
        sliderTime.FillAmount = left / seqKill!.cd;
        // The label is written only when the number changes, which spares a new string each frame.
        if (countShown != seqKill.count) labKill.Text = $"{countShown = seqKill.count}";
    }

    /// <summary>The hero flares up whenever the streak's buff has grown.</summary>
    public void UpdateBuffList()
    {
        // The cast to int? makes Max give null instead of throwing when no buff matches; that
        // counts as level 0.
        var level = MeVo.instance.Buffer.Where(static buff => buff.id == StreakBuff && VoUtils.IsGlobalBuff(buff.buffVo)).Max(static buff => (int?)buff.pBuff.lvl) ?? 0;
        // A comparison with null is false, so the first look plays nothing: null to 2 is quiet, 2
        // to 3 flares, 3 to 0 is quiet.
        if (level > curBuffLvl && AppMap.Instance.me?.GoBase is { } hero)
            EffectMgr.Instance.CreateSkillEffect(
                new() { URL = UrlUtils.GetMainEffectUrl(StreakGrew), BasePosition = hero.Transform.Position, Target = hero }, false, false);
        curBuffLvl = level;
    }
}
