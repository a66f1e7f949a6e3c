namespace com.game.module.Copy;

// How tasks, the main screen and an item's sources open the stand-alone dungeon window.
public sealed partial class CopyControl
{
    public void RunAndOpenCopy(CopyType copyType)
    {
        if (copyType == CopyType.Hard && !Points.CopyHardIsOpen()) MessageManager.Show(Word("CopyControl_200"));
        else if (copyType == CopyType.Elite && !Points.CopyEliteIsOpen()) MessageManager.Show(Word("CopyControl_100"));
        else CopyView.Instance.OpenCopyPointView(copyType);
    }

    /// <param name="showArrow">Only scripts say it: nobody needs an arrow.</param>
    public void RunAndOpenCopy(uint copyId, bool openDetails = false, bool showArrow = false)
    {
        Points.selectedCopyPoint = copyId;
        if (openDetails) OpenCopyDetailsView(copyId); else CopyView.Instance.OpenCopyPointView(copyId);
    }

    public void OpenCopyDetailsView(uint copyId) => CopyView.Instance.OpenCopyDetailsView(copyId);

    public bool IsCopyOpened(uint copyId) => Points.IsOpendCopy(copyId);

    [Guide(UIGuideConst.UI_GUIDE_COPY_DETAILS)]
    private static void LeadToDetails(int id, object? copyId)
    {
        if (copyId != null) Instance.OpenCopyDetailsView(Convert.ToUInt32(copyId, System.Globalization.CultureInfo.InvariantCulture));
    }
}
