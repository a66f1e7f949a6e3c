namespace com.game.module.Tips;

/// <summary>A tip that can stand in a comparison, which then opens and closes it.</summary>
public interface IComparedTip : IView
{
    /// <summary>Runs once, when the tip has been filled next.</summary>
    Action? openCallBack { get; set; }

    /// <summary>Closes this tip alone.</summary>
    void BaseCloseView();
}

/// <summary>A piece from the bag beside the one that is worn. The left tip is the one that all share; the right one lives only here.</summary>
public abstract partial class TipComparison<T, TTip> : BaseView<T> where T : TipComparison<T, TTip>, new() where TTip : BaseView<TTip>, IComparedTip, new()
{
    [Child] private SceneObject left, right;

    private TTip? bagTip, wornTip;

    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public override void Clear()
    {
        CloseTips();
        base.Clear();
    }

    protected abstract void Open(TTip bag, TTip worn);

    protected override void HandleAfterOpenView()
    {
        bagTip ??= Singleton<TTip>.Instance;
        wornTip ??= new();
        Hang(bagTip, left);
        Hang(wornTip, right);
        Open(bagTip, wornTip);
    }

    protected override void HandleBeforeCloseView() => CloseTips();

    private static void Hang(TTip tip, SceneObject place) => tip.openCallBack = () =>
    {
        tip.gameObject!.SetParent(place);
        tip.transform!.LocalPosition = default;
    };

    /// <summary>Both go down with this panel, so the next tip is a new one.</summary>
    private void CloseTips()
    {
        TTip?[] tips = [wornTip, bagTip];
        bagTip = null;
        wornTip = null;
        foreach (var tip in tips.OfType<TTip>())
        {
            if (tip.IsOpened) tip.BaseCloseView();
            tip.Clear();
            tip.DestoryHelp();
        }
    }
}
