namespace com.game.module.StarWar;

/// <summary>The night on which stars fall: tasks are taken at a board and done on a field of their own.</summary>
public sealed partial class StarWarMode : BaseMode<StarWarMode>
{
    public const int UPDATE_START = 1, UPDATE_TASK = 2, UPDATE_MESSAGE = 3;
    public const uint Field = 60011;

    /// <summary>The states of a task, and the types of its row.</summary>
    public const byte
        Doing = 0,
        Done = 1,
        HandedIn = 2,
        Fight = 1,
        Visit = 2;

    /// <summary>By the real clock.</summary>
    public double EndTime { get; private set; }

    /// <summary>By their ids; none before the first word of them.</summary>
    public List<PStarWarTask>? Tasks { get; private set; }

    public bool IsStart => EndTime > Clock.WallTime;

    public void OnState(ushort time)
    {
        EndTime = Clock.WallTime + time;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_STAR_WAR, IsStart);
        DataUpdateWithParam(UPDATE_START, null);
        if (IsStart) ExperienceMode.Instance.OpenActivityOpenHintView(UIGuideConst.UI_STAR_WAR, () => IsStart);
    }

    public void OnTask(List<PStarWarTask> list)
    {
        list.Sort(static (one, other) => one.taskId - other.taskId);
        DataUpdateWithParam(UPDATE_TASK, Tasks = list);
    }

    public void UpdateTask(List<PStarWarTask> list) => OnTask([.. (Tasks ?? []).Concat(list).Reverse().DistinctBy(static task => task.taskId)]);

    public void OnShowMessage(string? msg) => DataUpdateWithParam(UPDATE_MESSAGE, msg);
}

internal sealed class StarWarButton() : FeatureButton(BarButton.btn_starwar)
{
    protected override bool IsWanted => StarWarMode.Instance.IsStart;
}
