namespace com.game.module.main;

// The row of notices, the list of what could be improved, and the boxes of news.
public sealed partial class MainBottomView
{
    private const int NoticesFromLevel = 20, MostInRow = 5;
    private const float FirstBoxY = 112, BoxPitch = 40;

    private readonly Pulse poll = new(2);

    [Child("container/grid/tips")] private Grid grid;
    [Child("container/qipao")] private SceneObject qipao;
    [Child("container/qipao/btn_close")] private Button btnCloseQipao;
    [Child("container/qipao/none")] private SceneObject noneQipao;
    [Child("container/qipao/scrollView")] private ScrollView scr_qipao;
    [Child("container/qipao/scrollView/grid")] private Grid gri_qipao;

    private Notices row = null!, bubbles = null!;
    private NoticeBox[] boxes = [];

    /// <summary>One more than there are things to improve.</summary>
    public int length => 1 + (bubbles?.Count ?? 0);

    /// <summary>What wears out within the hour, and what the player has been told of.</summary>
    public List<PWardrobe> wardTab { get; } = [];
    public List<uint> clickwardTab { get; } = [];

    /// <summary>The player has the list of what could be improved before him.</summary>
    internal bool IsListOpen => IsOpened && qipao.ActiveSelf;

    public void OpenQiPao()
    {
        qipao.SetActive(true);
        noneQipao.SetActive(false);
        gri_qipao.Reposition();
        scr_qipao.ResetPosition();
    }

    /// <param name="own">Notices in the place of those that the features declare.</param>
    public void UseNotices(params NoticeButton[] own)
    {
        row = new(NoticePlace.Row, grid, MostInRow, own);
        bubbles = new(NoticePlace.Bubble, gri_qipao, int.MaxValue, own);
    }

    private void InitNotices()
    {
        UseNotices();
        boxes = NoticeBox.BindAll(container);
        btnCloseQipao.onClick = _ => qipao.SetActive(false);
    }

    private void HideNotices()
    {
        row.Hide();
        bubbles.Hide();
        qipao.SetActive(false);
    }

    private void HoldNotices(bool isHeld)
    {
        if (isHeld == (grid.Object.Parent == gameObject)) return;
        var place = soundGrid.Transform.LocalPosition;
        grid.Object.SetParent(isHeld ? gameObject : soundGrid.Object);
        grid.Transform.LocalPosition += isHeld ? place : -place;
        if (!isHeld) soundGrid.Reposition();
    }

    private void PollNotices()
    {
        row.Refresh();
        bubbles.Refresh();
        if (bubbles.Count == 0) qipao.SetActive(false);
    }

    private void StackBoxes()
    {
        var y = autoRoad.ActiveSelf || onLineHook.ActiveSelf ? FirstBoxY + BoxPitch : FirstBoxY;
        foreach (var box in boxes)
        {
            if (box.Transform.LocalPosition.Y != y) box.Transform.LocalPosition = box.Transform.LocalPosition with { Y = y };
            if (box.IsShown) y += BoxPitch;
        }
    }
}
