namespace com.game.module.Advance;

public sealed class ShenBingAdvancetipsMode(HeroTrackInfo ShenBinginfo) : TrackAdvancetipsMode(ShenBingMode.Instance, ShenBinginfo.lvl)
{
    public static Dictionary<PropertyConst, int> AllAttr() => ShenBingMode.Instance.AllAttr();

    public SysWeaponAadvance? GetDataVo() => BaseDataMgr.instance.GetDataById<SysWeaponAadvance>((uint)Left);
    public override string AdvanceName() => Title("AdvancetipsView_100");

    /// <summary>A stage's number serves as the id of its weapon.</summary>
    public override void LoadMode(ModelStage stage) => stage.ShowHero(weapon: (uint)Reached, wing: 0);
}

public sealed class ShenBingTalentTipsView : TalentTip<ShenBingTalentTipsView>
{
    protected override IAdvanceTrack Track => ShenBingMode.Instance;

    protected override PillWords Words { get; } =
        new("ShenBingTalentTipsView_100", "ShenBingTalentTipsView_200") { Later = new("ShenBingTalentTipsView_400", "ShenBingTalentTipsView_300") };
}

public sealed class ShenBingGrowupTipsView : GrowthTip<ShenBingGrowupTipsView>
{
    protected override IAdvanceTrack Track => ShenBingMode.Instance;

    protected override PillWords Words { get; } =
        new("ShenBingGrowupTipsView_100", "ShenBingGrowupTipsView_200") { Later = new("ShenBingGrowupTipsView_400", "ShenBingGrowupTipsView_300") };
}

public sealed class ShenBingSkillTipsView : SkillTip<ShenBingSkillTipsView>
{
    protected override IAdvanceTrack Track => ShenBingMode.Instance;
}
