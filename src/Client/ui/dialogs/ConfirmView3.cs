using com.game.module.Goods;
using com.world.bases;

namespace com.game.module.Confirm;

/// <summary>The tower's question: on to the next floor? It shows the medal that waits there.</summary>
public sealed partial class ConfirmView3 : ConfirmView
{
    private const string NoStar = "star03", Star = "star07";

    [Child] private SceneObject item;
    [Child("item/name")] private Label MedalName;
    [Child("item/next")] private Label MedalNext;
    [Child("stars/{0}", 9, From = 1)] private Sprite[] stars;

    protected override string url => "UI/Confirm/ConfirmView3.assetbundle";

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        var data = BaseDataMgr.instance;
        var next = data.GetTowerID(MapParser.Instance.MapId)?.next ?? 0;
        var floor = data.GetTower((uint)next) is { } landing ? data.GetMapVo((uint)landing.map_id) : null;
        btnOk.SetActive(MeVo.instance.Level >= (floor?.lvl ?? 0));
        if (data.GetDataListByType<SysMedal>().FirstOrDefault(medal => medal.through == next) is { } medal) ShowMedal(medal);
    }

    private void ShowMedal(SysMedal medal)
    {
        MedalName.Text = GoodsConst.ConvertColorFormat(medal.color, true).Replace("{0}", medal.name);
        MedalNext.Text = string.Concat(medal.attr.Select(Line));
        foreach (var (i, star) in stars.Index()) star.SpriteName = i < medal.star ? Star : NoStar;
        ItemManager.Instance.InitItemToObj(item, medal.unikey);
        item.Get<Label>(SlotParts.Number)!.Text = $"{medal.star}";
        item.Get<BoxCollider>()!.Enabled = false; // nothing more to be told about it here
    }

    /// <summary>An attribute is written as its number, its kind and its value; kind 1 is in hundredths of a percent.</summary>
    private static string Line(uint[] attr)
    {
        var name = PlayerConst.getPropertyNameById((PropertyConst)attr[0], false);
        var value = attr[1] == 1 ? $"{attr[2] / 100f}%" : $"{attr[2]}";
        return $"[8b7560]{name}[-]:[5e4641]{value}[-]\n";
    }
}
