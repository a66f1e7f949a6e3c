namespace com.game.module.Copy;

// How tasks, the main screen and an item's sources open the stand-alone dungeon window.
public sealed partial class CopyControl
{
    private CopyType _myCopyType;
    private bool _openDetails;

    public void RunAndOpenCopy(CopyType copyType)
    {
        CopyMode.Instance.openCopyById = false;
        _myCopyType = copyType;
        RunEndOpenCopy(true);
    }

    /// <param name="showArrow">Only scripts say it: nobody needs an arrow.</param>
    public void RunAndOpenCopy(uint copyId, bool openDetails, bool showArrow)
    {
        CopyMode.Instance.openCopyById = true;
        Points.selectedCopyPoint = copyId;
        _openDetails = openDetails;
        RunEndOpenCopy(showArrow);
    }

    /// <summary>Opens what was asked for last.</summary>
    public void RunEndOpenCopy(bool showArrow)
    {
        if (!CopyMode.Instance.openCopyById) OpenCopyByType(_myCopyType);
        else if (_openDetails) OpenCopyDetailsView(Points.selectedCopyPoint);
        else OpenCopyById(Points.selectedCopyPoint, showArrow);
    }

    public void OpenCopyByType(CopyType copyType)
    {
        if (copyType == CopyType.Hard && !Points.CopyHardIsOpen()) MessageManager.Show(Word("CopyControl_200"));
        else if (copyType == CopyType.Elite && !Points.CopyEliteIsOpen()) MessageManager.Show(Word("CopyControl_100"));
        else
        {
            CopyMode.Instance.openCopyById = false;
            CopyView.Instance.OpenCopyPointView(copyType);
        }
    }

    public void OpenCopyById(uint copyId, bool showArrow = false)
    {
        CopyMode.Instance.openCopyById = true;
        Points.selectedCopyPoint = copyId;
        CopyView.Instance.OpenCopyPointView(copyId, showArrow);
    }

    public void OpenCopyDetailsView(uint copyId) => CopyView.Instance.OpenCopyDetailsView(copyId);

    public bool IsCopyOpened(uint copyId) => Points.IsOpendCopy(copyId);

    [Guide(UIGuideConst.UI_GUIDE_COPY_DETAILS)]
    private static void LeadToDetails(int id, object? copyId)
    {
        if (copyId != null) Instance.OpenCopyDetailsView(Convert.ToUInt32(copyId, System.Globalization.CultureInfo.InvariantCulture));
    }
}
