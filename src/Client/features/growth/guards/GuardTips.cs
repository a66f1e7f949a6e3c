namespace com.game.module.GuardSprite;

public sealed class GuardAdvancetipsMode(GuardInfoMsg_63_1 guardinfo) : TrackAdvancetipsMode(GuardSpriteMode.Instance, guardinfo.lvl)
{
    public static Dictionary<PropertyConst, int> AllAttr() => GuardSpriteMode.Instance.AllAttr();

    public SysGuardAdvance? GetDataVo() => BaseDataMgr.instance.GetDataById<SysGuardAdvance>((uint)Left);
    public override string AdvanceName() => Title("AdvancetipsView_200");
    public override void LoadMode(ModelStage stage) => GuardSpriteView.ShowGuard(stage, Reached);
}

public sealed class GuardTalentTipsView : TalentTip<GuardTalentTipsView>
{
    protected override IAdvanceTrack Track => GuardSpriteMode.Instance;

    protected override PillWords Words { get; } =
        new("GuardTalentTipsView_100", "GuardTalentTipsView_200") { Later = new("GuardTalentTipsView_400", "GuardTalentTipsView_300") };

    protected override string More(int perPoint) => $"{perPoint}";
}

public sealed class GuardGrowupTipsView : GrowthTip<GuardGrowupTipsView>
{
    protected override IAdvanceTrack Track => GuardSpriteMode.Instance;

    protected override PillWords Words { get; } =
        new("GuardGrowupTipsView_100", "GuardGrowupTipsView_200") { Later = new("GuardGrowupTipsView_400", "GuardGrowupTipsView_300") };

    protected override string More(long amount, long percent) => $"{amount}([9cff00]{percent}%[-])";
}
