/*
 * Hosts the two halves of the warehouse in one window. Init places each half in its own child
 * object before opening it, and HandleBeforeCloseView closes both again. The first opening also
 * starts a guide script, which a stored flag keeps from starting twice.
 */
namespace com.game.module.Warehouse;

/// <summary>The warehouse on the left, the bag's items on the right.</summary>
[Guide(UIGuideConst.UI_WAREHOUSE)]
public sealed partial class WarehouseView : BaseView<WarehouseView>
{
    public const string Template = "UI/Warehouse/WarehouseView.assetbundle";

    private const int Lesson = 123;

    [Child] private SceneObject left, right;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_WAREHOUSE;

    protected override void Init()
    {
        WarehouseRight.Instance.HostIn(right);
        WarehouseRight.Instance.OpenView();
        WarehouseLeft.Instance.HostIn(left);
        WarehouseLeft.Instance.OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        // The flag is stored before the script begins, so a guide that is broken off does not come
        // back.
        if (LocalVarManager.GetBool(LocalVarConst.GUIDE_WAREHOUSE)) return;
        LocalVarManager.SetBool(LocalVarConst.GUIDE_WAREHOUSE, true);
        GuideScriptManager.Instance.BeginScript(Lesson);
    }

    protected override void HandleBeforeCloseView()
    {
        // A view that does not exist is passed over.
        GoodsView.Existing?.OpenAll();
        WarehouseRight.Existing?.CloseView();
        WarehouseLeft.Existing?.CloseView();
    }
}
