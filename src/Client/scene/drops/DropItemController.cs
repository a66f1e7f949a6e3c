using com.game.module.SystemSetting;

namespace com.world.bases;

/// <summary>An item on the ground that is the player's own: after a while it flies to the player, if the settings let it, and is asked for.</summary>
public sealed partial class DropItemController : DropGoodsController
{
    private const float LiesFor = 3, LiesInTower = 0.5f;

    private SysItemVo? m_ItemVo;
    private SysEquipVo? m_equipVo;

    protected override void PickUp()
    {
        if (isGetBox || !SysAutoPickCheck()) return;
        pickUpBox();
        startTime = -1;
    }

    public bool SysAutoPickCheck() => Clock.Time - startTime >= (MapParser.Instance.isClimbTower ? LiesInTower : LiesFor)
        && SystemSettingMode.Instance.SysAutoPickCheck(GetItemColor(), GetItemId(), GetItemType());

    /// <summary>-1 for an item that does not exist; so are its id and its type.</summary>
    public int GetItemColor() => InitItemData() ? m_equipVo?.color ?? m_ItemVo!.color : -1;

    public int GetItemId() => InitItemData() ? (int)goodsValue : -1;

    public int GetItemType() => InitItemData() ? m_equipVo?.type ?? m_ItemVo!.type : -1;

    /// <summary>Looks the item up when it is first asked for.</summary>
    public bool InitItemData()
    {
        if (GoodsConst.IsEquip(goodsValue)) m_equipVo ??= BaseDataMgr.instance.getEquipVo(goodsValue);
        else m_ItemVo ??= BaseDataMgr.instance.getGoodsVo(goodsValue);
        return m_equipVo != null || m_ItemVo != null;
    }

    protected override void FlyOverCallBack() => MapControl.Instance.RequestPickItem(Me?.Vo?.dropId ?? 0);
}
