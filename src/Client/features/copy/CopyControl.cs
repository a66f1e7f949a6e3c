namespace com.game.module.Copy;

/// <summary>Hears the server about dungeons.</summary>
[Unbuilt]
public sealed partial class CopyControl : BaseControl<CopyControl>
{
    public void OpenCopyFailView(int reason, int remaindReliveCount) => CopyFailView.Instance.show(reason, remaindReliveCount);

    public bool IsCopyOpened(uint copyId) => false;

    public void OpenCopyDetailsView(uint copyId) { }
    public void RunAndOpenCopy(CopyType copyType) { }
    public void RunAndOpenCopy(uint copyId, bool openDetails, bool showArrow) { }
}

[Unbuilt]
public enum CopyType { Common, Elite, Hard }
