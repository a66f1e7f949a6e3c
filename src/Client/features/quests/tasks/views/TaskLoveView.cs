using System.Numerics;

namespace com.game.module.Tasks;

/// <summary>A gift that introduces love. It grows out of the marriage button and goes back into it; however it closes, it is claimed.</summary>
public sealed partial class TaskLoveView : WindowView<TaskLoveView>
{
    private const float Stay = 10, Flight = 0.5f, FaintShade = 0.1f;

    [Child] private Sprite mask;
    [Child] private SceneObject container;
    [Child("container/btn_close")] private Button btn_close;
    [Child("container/btn_get")] private Button btn_get;
    [Child("container/item{0}", 2)] private ItemContainer[] items;

    private bool isLeaving;

    public override string url => "UI/Task/TaskLoveView.assetbundle";

    private Vector3 PlaceOfButton => MainTopLeftView.Existing?.btnMarry is { IsDestroyed: false } button
        ? transform!.InversePoint(button.Transform.Position) with { Z = 0 }
        : Vector3.Zero;

    protected override void Init()
    {
        btn_close.onClick = btn_get.onClick = _ => OnGet();
        foreach (var (slot, goodsId) in items.Zip(BaseDataMgr.instance.GetDataById<SysFunctionTrailerVo>(TaskModel.MatchmakersGift)?.reward ?? [])) slot.Show(goodsId);
        AppMap.HeroAi?.SetHalfAi(false);
        AppMap.HeroAi?.MeController?.StopWalk(true);
    }

    protected override void HandleAfterOpenView()
    {
        container.Transform.LocalPosition = PlaceOfButton;
        container.Transform.LocalScale = Vector3.Zero;
        Fly(Vector3.Zero, Vector3.One);
        WhileOpen.CountDown(static _ => { }, Deadline.In(Stay, ClockKind.Real), over: MyCloseView);
    }

    protected override void HandleBeforeCloseView() => TaskModel.Instance.GetAward(TaskModel.MatchmakersGift);

    [TaskStep(TaskModel.TaskOfTheMatchmaker)]
    private static void Present() => Instance.OpenView();

    private void OnGet()
    {
        if (isLeaving) return;
        MyCloseView();
        EffectMgr.Instance.CreateMainEffect(EffectId.Main_FlowerDrop2, Vector3.Zero, createdCallback: static petals => petals?.SetLayer(Layers.UIEffect),
            needRotation: false);
    }

    private void MyCloseView()
    {
        if (isLeaving) return;
        isLeaving = true;
        mask.Alpha = FaintShade;
        Fly(PlaceOfButton, Vector3.Zero);
        WhileOpen.After(Flight, CloseView);
    }

    private void Fly(Vector3 place, Vector3 size)
    {
        Tweens.MoveLocal(container, place, Flight);
        Tweens.Scale(container, size, Flight);
    }
}

/// <summary>A page about weddings; a tap anywhere leads to the matchmaker.</summary>
public sealed partial class TaskLoveGuideView : WindowView<TaskLoveGuideView>
{
    [Child] private UIWidgetContainer mask;

    public override string url => "UI/Task/TaskLoveGuideView.assetbundle";
    public override bool IsFullUI => true;

    protected override void Init() => mask.onClick = _ =>
    {
        CloseView();
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_MARRY_PROPOSE);
    };
}
