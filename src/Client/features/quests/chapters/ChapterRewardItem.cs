/*
 * Draws one goal of a chapter and its elf. The goal's state picks what is shown: the way there,
 * the claim button, or "have". The handlers are set anew each time, so the row can pass to another
 * goal. ShowElf also puts a ChapterPosItem on the model's stage, which from then on shows or hides
 * the model by its place on the screen.
 */
namespace com.game.module.Chapters;

/// <summary>One goal of a chapter, with the elf that it brings.</summary>
public sealed class ChapterRewardItem(SceneObject root)
{
    /// <summary>
    /// Spares loading the model again when only progress has changed. It starts at 0, so a first
    /// goal without an elf leaves the stage untouched.
    /// </summary>
    private int shownElf;

    public void SetChapterVo(SysChapterReward vo, PChapterReward reward)
    {
        var go = root.Get<Button>("btn_fight")!;
        var claim = root.Get<Button>("btn_call")!;
        var condition = root.Get<Label>("condition")!;
        root.Get<Label>("title1")!.Text = BaseDataMgr.instance.GetDataById<SysElfVo>((uint)vo.reward)?.name ?? "";
        // The goal's name is a format text, and the present count is put into it in a colour of
        // its own.
        condition.Text = ColorConst.Color1Text(StringUtils.Format(vo.name, ColorConst.Red2Text($"{reward.cur}")));
        condition.Object.SetActive(reward.state != ChapterMode.Claimed);
        root.Find("have")!.SetActive(reward.state == ChapterMode.Claimed);
        root.Get<Label>("have/label")!.Text = ChapterElf.Whereabouts("ChapterView.AmongElves", UIGuideConst.UI_GUILD_ELF);
        claim.SetActive(reward.state == ChapterMode.Reached);
        claim.onClick = _ => ChapterControl.Instance.requestGiftGetChapterReward(reward.id);
        go.SetActive(reward.state == ChapterMode.UnderWay);
        go.onClick = _ =>
        {
            ChapterView.Instance.CloseView();
            UIGuideConst.openByUIGuideID(vo.go);
        };
        if (vo.reward != shownElf) ShowElf(shownElf = vo.reward);
    }

    private void ShowElf(int id)
    {
        var stage = root.Get<ModelStage>("icon")!;
        // However often the elf changes, the stage keeps a single ChapterPosItem.
        stage.Object.GetOrAdd<ChapterPosItem>();
        if (id == 0) stage.Clear();
        else stage.Show(ready => Exhibits.Elf((uint)id, ready));
    }
}

/// <summary>A model is not cut off at the window's edge as widgets are: it is hidden while its stage is outside the middle of the screen.</summary>
public sealed partial class ChapterPosItem : Component
{
    /// <summary>
    /// Viewport bounds, both exclusive: a stage at 0.5 shows its model, while one at 0.1 or 0.95
    /// hides it.
    /// </summary>
    public float X1 = 0.2f, X2 = 0.9f;

    protected override void OnStep()
    {
        // The model may not be there yet or may be destroyed, and the camera may be missing; such
        // a step changes nothing.
        if (Get<ModelStage>()?.Model is not { IsDestroyed: false } model || MapControl.Instance.MyCamera?.UiCamera is not { } uiCamera) return;
        var x = Math.Abs(uiCamera.WorldToViewport(Transform.Position).X);
        model.SetActive(x > X1 && x < X2);
    }
}
