namespace com.game.module.Trump;

public sealed class TrumpRebornView : RebornPanel<TrumpRebornView>
{
    private uint trumpId;

    public override string url => "UI/Trump/TrumpRebornView.assetbundle";

    protected override Collectible? Subject => TrumpMode.Instance.GetTrumpByTrumpId(trumpId)?.SysTrump is { } row ? new PetData(row) : null;
    protected override string Complaint => "更新宠物转生信息出错";

    public void OpenView(uint trumpId)
    {
        this.trumpId = trumpId;
        OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(TrumpMode.Instance, CloseView, TrumpMode.UPDATE_REBORN);

    protected override void HandleAfterOpenView()
    {
        if (Subject == null) Log.Error(Complaint);
    }
}

public sealed class TrumpPreviewView : PreviewPanel<TrumpPreviewView>
{
    private const int StarsALook = 6;

    private uint trumpId;
    private int m_CurGrade, m_CurStar;

    public override string url => "UI/Trump/TrumpPreviewView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    /// <param name="grade">The last look reached, from 0.</param>
    /// <param name="star">-1 for a pet that is not owned.</param>
    public void OpenView(uint trumpId, byte grade, int star)
    {
        this.trumpId = trumpId;
        m_CurGrade = grade;
        m_CurStar = star;
        OpenView();
    }

    public void OpenView(TrumpVo trump, byte grade, int star) => OpenView(trump.trumpId, grade, star);

    protected override void LoadLook(ModelStage stage, byte look) => PetData.Stage(stage, trumpId, look - 1);

    protected override void ShowLook(SceneObject column, Button use, byte look)
    {
        var isInUse = LingBaoGroupMode.Instance.activeTrumpList?.Find(pet => pet.trumpId == trumpId)?.grade == look;
        var isReached = TrumpMode.Instance.IsOwnTrumpById(trumpId) && look <= 1 + m_CurStar / StarsALook;
        use.isEnabled = isReached && !isInUse;
        use.label!.Text = Word(isInUse ? "TrumpPreviewView_100" : "TrumpPreviewView_200");
        use.onClick = _ => LingBaoGroupControl.Instance.RequestActive(trumpId, look);
        column.Find("lab_starDesc")!.SetActive(look >= m_CurGrade);
    }
}
