namespace com.game.module.marry;

internal sealed class ProposalFunction() : NpcFunction(110)
{
    public override string Label => MeVo.instance.IsMarry ? Word("NpcDialogView_100") : base.Label;
}

internal sealed class PartingFunction() : NpcFunction(166)
{
    protected override bool IsWanted => !MeVo.instance.IsSingleDog;
}

internal sealed class CouplesDungeonFunction() : NpcFunction(206)
{
    private const uint Map = 19001;

    /// <summary>The guide's row is named after another dungeon.</summary>
    public override string Label => BaseDataMgr.instance.GetMapVo(Map)?.name ?? base.Label;

    public override void Click(uint npcId) => MapMode.Instance.changeScene(Map);
}
