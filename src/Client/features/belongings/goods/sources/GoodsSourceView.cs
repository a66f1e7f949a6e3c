namespace com.game.module.Goods;

/// <summary>The dungeons that leave an item; or, when none does, what the item itself has to say.</summary>
public sealed partial class GoodsSourceView : BaseView<GoodsSourceView>
{
    private const int MostRows = 9;

    [Child] private Label lab_goodsName;
    [Child("panel/lab_desc")] private Label lab_desc;
    [Child("panel/gr_list")] private RowList gr_list;

    private uint goodsID;

    /// <summary>0 lists dungeons of every difficulty.</summary>
    private int showCopySubtype;

    public override string url => "UI/Bag/GoodsSourceView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(uint goodsID)
    {
        this.goodsID = goodsID;
        OpenView();
    }

    /// <summary>Only the dungeons of one panel.</summary>
    public void OpenViewByPanleID(uint goodsID, int copyPanelID)
    {
        showCopySubtype = copyPanelID switch
        {
            UIGuideConst.UI_GUIDE_NORMAL_COPY => 1,
            UIGuideConst.UI_GUIDE_ELITE_COPY => 2,
            UIGuideConst.UI_GUIDE_DIFFICULT_COPY => 3,
            _ => showCopySubtype,
        };
        OpenView(goodsID);
    }

    protected override void HandleAfterOpenView()
    {
        var data = BaseDataMgr.instance;
        var quality = GoodsConst.GetGoodsOrEquipColorTypes((int)goodsID)[0];
        lab_goodsName.Text = StringUtils.Format(GoodsConst.ConvertColorFormat(quality, false), GoodsNames.Plain(goodsID));
        var maps = CopyMode.GetGoodsCopySource(goodsID, MostRows, showCopySubtype);
        gr_list.Show(maps.Take(MostRows), (row, mapId) => Fill(row, (uint)mapId));
        lab_desc.Text = data.getGoodsVo(goodsID)?.use_tips ?? data.getEquipVo(goodsID)?.use_tips ?? "";
        lab_desc.Object.SetActive(maps.Length == 0);
    }

    /// <summary>The panel would lie over what it leads to.</summary>
    private void Go(uint mapId)
    {
        CloseView();
        CopyControl.Instance.OpenCopyDetailsView(mapId);
    }

    private void Fill(ListRow row, uint mapId)
    {
        var data = BaseDataMgr.instance;
        var dungeon = data.GetDataById<SysDungeonTreeVo>(mapId);
        var isOpen = CopyControl.Instance.IsCopyOpened(mapId);
        row.Text("num", Above(Above(dungeon))?.name);
        row.Text("name", StringUtils.removeMiddleString(data.GetDataById<SysMapVo>(mapId)?.name ?? "", ']', '·'));
        row.Icon("fbicn", uint.TryParse(dungeon?.icon, out var boss) ? $"{data.getSysMonsterVo(boss)?.icon}" : "");
        row.Show("btn_fight", isOpen);
        row.OnClick("btn_fight", () => Go(mapId));
        row.Show("tips", !isOpen);
        row.Text("tips", isOpen ? "" : Word("TrumpLogic_700"));
        row.Get<Label>("tips").Color = ColorConst.RED_COLOR;
    }

    private static SysDungeonTreeVo? Above(SysDungeonTreeVo? node) =>
        node == null ? null : BaseDataMgr.instance.GetDataById<SysDungeonTreeVo>((uint)node.parentId);
}
