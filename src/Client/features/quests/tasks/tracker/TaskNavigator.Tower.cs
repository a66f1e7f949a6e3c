using System.Numerics;

namespace com.game.module.Tasks;

// The row above the main task: how far it is to the tower's next medal.
public sealed partial class TaskNavigator
{
    private const float RowHeight = 58;
    private const uint TowerTrailer = 5;
    private const int FloorsToAMedal = 9;

    private static SysThroughVo? Floor => BaseDataMgr.instance.GetTower(ClimbTowerMode.Instance.MapId);

    private static bool IsTowerAhead =>
        BaseDataMgr.instance.Find<SysFunctionTrailerVo>(TowerTrailer) is { } trailer
        && (Tasks.CurrentMainTaskVo is not { } main || main.TaskId > trailer.condition) && MeVo.instance.Level >= trailer.lvl && GetNextHaveJJD() != null;

    /// <summary>The next floor that gives goods, from the present one on.</summary>
    public static SysThroughVo? GetNextHaveJJD()
    {
        var floor = Floor;
        while (floor != null && StringUtils.GetArrayStringToInt(floor.goods).Length == 0) floor = BaseDataMgr.instance.GetTower((uint)floor.next);
        return floor;
    }

    /// <returns>Whether the list has another place than before.</returns>
    private static bool UpdateTower(Nodes shown)
    {
        var isShown = IsTowerAhead;
        if (isShown) FillTower(shown.Tower);
        if (isShown == shown.Tower.ActiveSelf) return false;
        shown.Tower.SetActive(isShown);
        var room = new Vector2(0, isShown ? RowHeight : 0);
        shown.Main.Transform.LocalPosition = shown.MainPlace - new Vector3(room, 0);
        shown.Scroll.Panel!.ClipCenter = shown.Window.Center - room / 2;
        shown.Scroll.Panel.ClipSize = shown.Window.Size - room;
        return true;
    }

    private static void FillTower(SceneObject row)
    {
        var climbed = TaskUtil.FloorsClimbed;
        row.Get<UIWidgetContainer>("btn_renwu")!.onClick = static _ => UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        row.Get<ProgressBar>("slider")!.Value = (float)climbed / FloorsToAMedal;
        row.Get<Label>("slider/label")!.Text = $"{climbed}/{FloorsToAMedal}";

        var (slot, floor) = (row.Get<ItemContainer>("item")!, GetNextHaveJJD()!.id);
        var medal = BaseDataMgr.instance.GetDataListByType<SysMedal>().Find(medal => medal.through == floor);
        slot.SetActive(medal != null);
        if (medal == null) return;
        slot.Show(medal.unikey);
        slot.setItemCount((uint)medal.star, checkEmpty: false, forceShow: true);
        slot.SetTipsStyle(1);
    }
}
