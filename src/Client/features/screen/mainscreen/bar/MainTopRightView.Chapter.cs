namespace com.game.module.main;

// The chapter button shows the companion that the chapter ends with.
public sealed partial class MainTopRightView
{
    private const int ElfChapter = 1, RelicChapter = 2, ArrowAfterLevel = 40;

    private static readonly ButtonEffect.Look ChapterGlow = new(EffectId.UI_Guide);

    [Child("container/chapter/mode")] private ModelStage chapterMode;
    [Child("container/chapter/mode/Arrow")] private SceneObject chapterGuide;

    private (uint Kind, uint Id) companion;

    /// <summary>A fight has its own things to show.</summary>
    public bool IsFighting { get; private set; }

    public void UpdateChapterMode()
    {
        var chapters = BaseDataMgr.instance.GetDataListByType<SysChapterVo>().FindAll(static row => row.task_finish != 0);
        if (TaskModel.Instance.CurrentMainTaskVo is not { } task || chapters.Count == 0) return;
        var chapter = chapters.Find(row => row.task_finish >= task.TaskId) ?? chapters[^1];
        if (chapterMode.Display != null && companion == (chapter.type, chapter.elf)) return;
        companion = (chapter.type, chapter.elf);
        chapterMode.Clear();
        if (companion is (ElfChapter, not 0)) chapterMode.Show(ready => Exhibits.Elf(chapter.elf, ready));
        else if (companion is (RelicChapter, not 0)) chapterMode.Show(ready => Exhibits.Holy(chapter.elf, ready));
        FindChild("container/chapter/book")!.SetActive(chapterMode.Display == null);
    }

    public void ShowElfEffect()
    {
        var hasReward = RedDots.IsLit(nameof(BarButton.chapter));
        chapterGuide.SetActive(hasReward && MeVo.instance.Level > ArrowAfterLevel);
        chapterMode.Object.GetOrAdd<ButtonEffect>().Set(hasReward, ChapterGlow);
    }

    private void ShowChapter(bool isFighting)
    {
        IsFighting = isFighting;
        Buttons[BarButton.chapter].Refresh();
    }
}
