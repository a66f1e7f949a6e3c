namespace com.game.module.SilkRoad;

/// <summary>One box of a caravan.</summary>
public sealed class SilkRoadItem(SceneObject go)
{
    public PSilkRoadsBox? vo { get; private set; }
    public bool isSelect { get; private set; }

    public void SetInfo(PSilkRoadsBox vo)
    {
        this.vo = vo;
        var ware = BaseDataMgr.instance.Find<SysItemVo>(vo.goodsId);
        var piece = BaseDataMgr.instance.Find<SysEquipVo>(vo.goodsId);
        var frame = UIUtils.getItemFrameNameByColor(ware?.color ?? piece?.color ?? 0);
        Part("icon/pzk").SpriteName = frame;
        Part("ground").SpriteName = frame + "1";
        Part("icon").SetItemIcon(ware?.icon ?? piece?.icon ?? 0);

        var (isFull, held) = (SilkRoadMode.IsFull(vo), GoodsMode.Instance.getGoodsCountInBag(vo.goodsId));
        Part("help").Object.SetActive(!isFull && SilkRoadMode.WasAskedFor(vo));
        Part("has").Object.SetActive(!isFull && held >= vo.num);
        Part("over").Object.SetActive(isFull);
        Part("icon").Object.SetActive(!isFull);
        Part("ground").Object.SetActive(!isFull);
        go.Get<Label>("num")!.Text = isFull ? "" : $"{held}/{vo.num}";
        Select(isSelect);
    }

    public void Select(bool value)
    {
        isSelect = value;
        Part("hightlight").SpriteName = value ? "diban05" : "diban04";
        Part("background").SpriteName = (vo != null && SilkRoadMode.IsFull(vo) ? "sczl_box1" : "sczl_box2") + (value ? "-1" : "");
    }

    private Sprite Part(string path) => go.Get<Sprite>(path)!;
}
