/*
 * Draws one stage from its table row and the player's main task. A finished stage shows "have",
 * one under way shows its condition and progress, and any other shows the lock. SetChapterVo
 * rewrites all of this and the click handler, so the same object can show another stage later.
 */
namespace com.game.module.Chapters;

/// <summary>One stage of a chapter: what it gives, and how near the main line has come to its dungeon.</summary>
public sealed class ChapterItem(SceneObject root)
{
    private const uint FirstChapterWithArrow = 2;

    /// <summary>
    /// Relies on task ids rising along the main line. The stage's own task counts once it is ready;
    /// without a main task nothing is done.
    /// </summary>
    public static bool IsDone(SysChapterGatherVo stage) =>
        TaskModel.Instance.CurrentMainTaskVo is { } main && (main.TaskId > stage.task_id || main.TaskId == stage.task_id && main.IsReady);

    /// <param name="lastTaskId">The main task from which its progress is counted.</param>
    public void SetChapterVo(SysChapterGatherVo vo, bool isOpen, uint lastTaskId)
    {
        Write("title1", vo.name);
        Write("condition", vo.condition_desc);
        Write("att", VoUtils.PlainAttribute((int)vo.att[0], vo.att[2], "：+"));
        root.Get<ItemContainer>("icon")!.Show(vo.icon);

        var (main, isDone) = (TaskModel.Instance.CurrentMainTaskVo, IsDone(vo));
        var isUnderWay = main != null && isOpen && !isDone;
        // With lastTaskId 100, task_id 110 and main task 104 this is 4 / 10, shown as 40%. Equal
        // ids would divide by zero and count as full instead. The cast to float lets a main task
        // before lastTaskId go negative, which clamps to 0.
        var progress = vo.task_id == lastTaskId ? 1 : Math.Clamp(((float)TaskModel.Instance.MainTaskId - lastTaskId) / (vo.task_id - lastTaskId), 0, 1);
        Show("have", isDone);
        Show("lock", !isDone && !isUnderWay);
        Show("condition", isUnderWay || main == null);
        Show("slider", isUnderWay && progress < 1);
        root.Get<ProgressBar>("slider")!.Value = progress;
        Write("slider/label", $"{MathF.Round(progress * 100)}%");

        // A missing task row or an empty ins_req gives 0, which keeps the fight button hidden.
        var mapId = BaseDataMgr.instance.GetSysTaskVo(vo.task_id)?.ins_req.FirstOrDefault() ?? 0;
        Show("btn_fight", isUnderWay && mapId != 0 && main is { IsOffered: false } && main.TaskId == vo.task_id);
        Show("btn_fight/Arrow", vo.chapter >= FirstChapterWithArrow);
        root.Get<Button>("btn_fight")!.onClick = _ => MapMode.Instance.changeScene(mapId, toX: 5, toY: 1.8f);
    }

    private void Write(string path, string text) => root.Get<Label>(path)!.Text = text;

    private void Show(string path, bool isShown) => root.Find(path)!.SetActive(isShown);
}
