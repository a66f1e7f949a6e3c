namespace com.game.module.Tasks;

/// <summary>What somebody offers whom the server has placed for a task: it is followed with that task.</summary>
internal abstract class PlacedNpcFunction(int id) : NpcFunction(id)
{
    public override void Click(uint npcId)
    {
        if (TaskModel.Instance.GetDoingTaskTZNPC().Find(task => TaskUtil.MiddleNpc(task) == npcId) is { } its)
            UIGuideConst.openByUIGuideID2(Id, (int)its.TaskId);
    }
}

internal sealed class ChallengeFunction() : PlacedNpcFunction(UIGuideConst.UI_TIAO_ZHAN_NPC)
{
    public override bool StartsByItself => true;
}

internal sealed class CallForHelpFunction() : PlacedNpcFunction(UIGuideConst.UI_TIAO_ZHAN_NPC_HELP);
