/*
 * Lists the lines in MyMap_instance and requests a move to the one that is tapped. Init copies the
 * template item once for each line, then hides the template, shows the empty notice if there are
 * no lines, and lays out the grid.
 */
namespace com.game.module.SystemSetting;

/// <summary>The lines of the map, to go over to another one.</summary>
public sealed partial class FenXianView : BaseView<FenXianView>
{
    [Child] private UIWidgetContainer mask;
    [Child("fenxian/scrollview/grid")] private Grid fenxiangrid;
    [Child("fenxian/scrollview/grid/item")] private SceneObject fenXianItem;
    [Child("fenxian/none")] private SceneObject none;

    public override string url => "UI/SystemSetting/FenXianView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        foreach (var (i, line) in SystemSettingMode.Instance.MyMap_instance.Index()) AddLine(i, line);
        // Hidden only after the copying, since copies of a hidden item could come out hidden too.
        fenXianItem.SetActive(false);
        none.SetActive(SystemSettingMode.Instance.MyMap_instance.Count == 0);
        fenxiangrid.Reposition();
    }

    private void AddLine(int place, uint line)
    {
        var item = SceneObject.Copy(fenXianItem, fenxiangrid.Object);
        // Padding makes the order of names match the order of the list: 002 comes before 010,
        // while 10 would come before 2.
        item.Name = $"{place:000}";
        // The number shown is the position plus one, so the first entry reads 1; the line's own id
        // goes to GoTo.
        item.Get<Label>("label")!.Text = place + 1 + LanguageManager.GetWord("FenXianView_100");
        item.Get<UIWidgetContainer>()!.onClick = _ => GoTo(line);
    }

    private static void GoTo(uint line)
    {
        // Choosing the line the player is already on sends no request.
        if (line == SystemSettingMode.Instance.My_instance) MessageManager.Show(LanguageManager.GetWord("FenXianView_200"));
        else SystemSettingMode.Instance.RequestMyMap_instance(line);
    }
}
