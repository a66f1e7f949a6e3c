namespace com.game.module.marry;

internal sealed class ProposalFunction() : NpcFunction(UIGuideConst.UI_GUIDE_MARRY_PROPOSE)
{
    public override string Label => MeVo.instance.IsMarry ? Word("NpcDialogView_100") : base.Label;
}

/// <summary>The way to a wedding when its button lies among many.</summary>
internal sealed class WeddingFunction() : NpcFunction(UIGuideConst.UI_GUIDE_MARRY_READY)
{
    protected override bool IsWanted => MarryMode.Instance.ShowWeddingBtn;
}

internal sealed class PartingFunction() : NpcFunction(UIGuideConst.UI_PARTED_LOVE)
{
    protected override bool IsWanted => !MeVo.instance.IsSingleDog;
}

internal sealed class CouplesDungeonFunction() : NpcFunction(UIGuideConst.UI_LOVE_COPY)
{
    private const uint Map = 19001;

    /// <summary>The guide's row is named after another dungeon.</summary>
    public override string Label => BaseDataMgr.instance.GetMapVo(Map)?.name ?? base.Label;

    public override void Click(uint npcId) => MapMode.Instance.changeScene(Map);
}
