namespace com.game.module.main;

/// <summary>The sign below the player's bars, and the list of lasting buffs that it unfolds.</summary>
[InMain(MainPart.Buffs), InTemplate(MainView.Template, "topleft/globalBuff")]
public sealed partial class GlobalBuffView : BaseView<GlobalBuffView>
{
    private const int WorldLevelFunction = 20003;
    private const int RowsInSight = 3, HeightForOne = 136, PeekOfNext = 40;

    [Child("buffIcon")] private Button btn_buff;
    [Child("list")] private Sprite listBG;
    [Child("list/mask")] private Button sp_mask;
    [Child("list/btn_close")] private Button btn_close;
    [Child("list/panel/grid")] private RowList buffListCreater;

    /// <summary>The last may be none: that row tells of the world's level.</summary>
    private List<BuffData?> buffVOList = [];

    public override void OpenView()
    {
        if (MainTopGongNengView.Existing is not { IsOpened: true }) base.OpenView();
    }

    protected override void Init()
    {
        btn_buff.onClick = OnOpenBuffList;
        sp_mask.onClick = btn_close.onClick = _ => Fold();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(BuffMode.Instance, NoteBuffs, BuffMode.UPDATE_ME_BUFF);
        UpdateBuffList();
    }

    /// <summary>The rows' clocks end with the panel.</summary>
    protected override void HandleBeforeCloseView() => Fold();

    public void UpdateBuffList()
    {
        buffVOList = [.. MeVo.instance.FindtBuffAll(static buff => buff.pBuff.isDisplay == 1)];
        if (GameConfig.isFuncOpen(WorldLevelFunction)) buffVOList.Add(null);
        btn_buff.SetActive(buffVOList.Count > 0);
    }

    public void OnOpenBuffList(SceneObject? go)
    {
        listBG.Object.SetActive(true);
        buffListCreater.Show(buffVOList, static (GlobalBuffItem row, BuffData? buff) => row.SetInfo(buff));
        buffListCreater.ScrollToStartIfNew();
        var (rows, cell) = (buffVOList.Count, (int)buffListCreater.Get<Grid>()!.CellHeight);
        listBG.Height = (Math.Min(rows, RowsInSight) - 1) * cell + (rows > RowsInSight ? PeekOfNext : 0) + HeightForOne;
    }

    private void Fold() => listBG.Object.SetActive(false);

    private void NoteBuffs()
    {
        UpdateBuffList();
        GlobalBuffMode.Instance.DataUpdate(GlobalBuffMode.UPDATE_BUFF);
    }
}
