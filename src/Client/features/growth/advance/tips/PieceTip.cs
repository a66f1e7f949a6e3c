namespace com.game.module.Advance;

/// <summary>Tells of a piece of a companion's equipment, in the piece "piece-tip". A press outside closes it.</summary>
public abstract partial class PieceTip<T> : TipView<T> where T : PieceTip<T>, new()
{
    private const float Margin = 20, ButtonRow = 56;

    [Child] private Sprite bg;
    [Child("Grid")] private SceneObject buttons;
    [Child("Grid/use")] private Button use;
    [Child("Grid/ronglian")] private Button smelt;
    [Child("Grid/show")] private Button show;
    [Child] private ItemContainer touxiang;
    [Child("touxiang/skillname")] private Label name;
    [Child("panel/table")] private Table table;
    [Child("panel/table/baseattr/lab_value")] private Label baseAttr;
    [Child("panel/table/addattr/Grid")] private Grid bonuses;
    [Child("panel/table/addattr/Grid/{0}", 5)] private Label[] bonusLines;
    [Child("panel/table/shuoming/lab_value")] private Label desc;

    private PGoods pgoods = null!;
    private bool IsButtonTrue;

    public override bool isDestroy => true;
    public override bool IsAdaptive => false;
    protected override Sprite Frame => bg;

    /// <summary>The waiting view would take the finger that holds the tip open.</summary>
    public override bool waiting => false;

    /// <param name="b">With the buttons that do something with the piece.</param>
    public void OpenView(PGoods pgoods, bool b)
    {
        this.pgoods = pgoods;
        IsButtonTrue = b;
        OpenView();
    }

    /// <summary>Its name, its stars and the line beside its icon.</summary>
    protected abstract void ShowHead(Label name, PGoods piece, SysEquipVo row);

    protected abstract void Use(PGoods piece, GoodsConst.EquipType type);

    protected override void Init()
    {
        use.onClick = _ => Use();
        smelt.onClick = _ => Smelt();
        show.onClick = _ => EquiptTipsView.ShowInChat(pgoods.id);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.After(0, WatchPresses); // not the one that has opened it
        buttons.SetActive(IsButtonTrue);
        if (VoUtils.GetEquiptVo(pgoods) is not { } row) return;
        touxiang.ShowKind(pgoods.goodsId);
        ShowHead(name, pgoods, row);
        desc.Text = row.desc;
        (baseAttr.Text, var ofStar) = TrackPiece.Lines(pgoods, row);
        foreach (var (i, line) in bonusLines.Index())
        {
            line.Text = ofStar;
            line.Object.SetActive(i < pgoods.star);
        }
        bonuses.Object.Parent!.SetActive(pgoods.star > 0);
        bonuses.Reposition();
        table.Reposition();
        FitFrame();
    }

    private void FitFrame()
    {
        var end = transform!.InversePoint(desc.Transform.Position).Y - desc.Height - Margin;
        buttons.Transform.Y = end - Margin;
        EndFrameAt(IsButtonTrue ? end - ButtonRow : end);
    }

    private void Use()
    {
        CloseView();
        Use(pgoods, (GoodsConst.EquipType)(VoUtils.GetEquiptVo(pgoods)?.type ?? 0));
    }

    private void Smelt()
    {
        ChoiceequipView.Existing?.CloseView();
        CloseView();
        EquipDestroyView.Instance.OpenView(true);
    }

    private void WatchPresses()
    {
        WhileOpen.AtEnd(UIEvents.Presses, () => UIEvents.Presses.Remove(CloseUnlessInside));
        UIEvents.Presses.Add(CloseUnlessInside);
    }

    private void CloseUnlessInside(SceneObject? pressed)
    {
        if (pressed == null || GuideModel.Instance.IsShowGuide) return;
        for (var above = pressed.Parent; above != null; above = above.Parent)
            if (above == gameObject) return;
        CloseView();
    }
}
