using static com.game.module.Advance.AdvancetipsView;

namespace com.game.module.Advance;

// The mount lends its tips to the tracks that have none of their own.
public sealed class MountTalentTipsView : TalentTip<MountTalentTipsView>
{
    private Tipstype opentype;

    public override string url => "UI/Tips/MountTips/MountTalentTipsView.assetbundle";
    protected override IAdvanceTrack? Track => Borrower(opentype);
    protected override PillWords Words { get; } = new("MountTalentTipsView_100", "MountTalentTipsView_200");

    public void OpenView(int[] nums, Tipstype t)
    {
        opentype = t;
        OpenView(nums);
    }

    public uint GetTalent() => Taken;
    public void UpdateViewInfo() => Update();

    internal static IAdvanceTrack? Borrower(Tipstype kind) =>
        kind is Tipstype.Mount or Tipstype.Trump or Tipstype.Dancer or Tipstype.Spellbook ? AdvanceTracks.Of(kind) : null;
}

public sealed class MountGrowupTipsView : GrowthTip<MountGrowupTipsView>
{
    private Tipstype opentype;

    public override string url => "UI/Tips/MountTips/MountGrowupTipsView.assetbundle";
    protected override IAdvanceTrack? Track => MountTalentTipsView.Borrower(opentype);
    protected override PillWords Words { get; } = new("MountGrowupTipsView_200", "MountGrowupTipsView_100");
    protected override uint Talent => Math.Max(Track?.TalentReply ?? 0, base.Talent);

    public void OpenView(int[] nums, int goodszizhi, Tipstype t)
    {
        opentype = t;
        OpenView(nums, goodszizhi);
    }

    public uint GetTalent() => Talent;
    public uint GetGrow() => Taken;
    public void UpdateInfo() => Update();

    protected override string More(long amount, long percent) => $"[09c600]{amount}  [09c600]({percent}%)[-][-]";
}

public sealed class MountSkillTipsView : SkillTip<MountSkillTipsView>
{
    private Tipstype openType;

    public override string url => "UI/Tips/MountTips/MountSkillTipsView.assetbundle";
    protected override IAdvanceTrack? Track => openType is Tipstype.Mount or Tipstype.Dancer ? AdvanceTracks.Of(openType) : null;

    public void OpenView(uint skillid, int pos, Tipstype openType)
    {
        this.openType = openType;
        OpenView(skillid, pos);
    }
}
