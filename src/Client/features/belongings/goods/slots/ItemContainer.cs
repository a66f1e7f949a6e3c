namespace com.game.module.Goods;

/// <summary>
/// The square in which nearly every panel shows an item. <see cref="Show(uint, uint, byte)"/> does all that is usual. The single steps are:
/// say what it holds (<see cref="setGoods"/> or <see cref="GoodsInfo"/>), draw it (<see cref="updateGoodsSprite"/>), then add count and marks.
/// </summary>
public sealed partial class ItemContainer : Button
{
    public enum ItemBorderType { BorderTypeNone, BorderDefault, BorderSpecial }

    private const uint LargestWritten = 999_999;

    /// <summary>For the panel's own use.</summary>
    [NotStored] public uint AddtionalId;

    [NotStored] public byte isBind;

    /// <summary>How far the place is developed in which the piece is worn.</summary>
    [NotStored] public PEquipPos? equipPos;

    private PGoods? _goodsInfo;
    private SysItemVo? _itemVo;
    private SysEquipVo? _equipVo;
    private uint _itemCount;

    /// <summary>The instance id; 0 when only a kind of item is shown.</summary>
    public uint Id { get; set; }

    public uint GoodsId { get; set; }

    public bool ShowEffect { get; private set; }

    public bool IsEquip => GoodsConst.IsEquip(GoodsId);

    public bool IsBroken => IsEquip && GoodsInfo is { durability: 0 } && EquipVo is { durability: > 0 };

    public SysItemVo? ItemVo => _itemVo ??= GoodsInfo is { } goods ? BaseDataMgr.instance.getGoodsVo(goods.goodsId) : null;

    public SysEquipVo? EquipVo => _equipVo ??= _goodsInfo is { } goods ? GoodsConst.GetEquipVoById(goods.id) : null;

    public SysMedal? MedalVo => GoodsConst.getItemType(GoodsId) == ItemType.Medal ? BaseDataMgr.instance.Find<SysMedal>(GoodsId) : null;

    /// <summary>The quality of a piece of equipment; 0 for one that tells nothing of itself.</summary>
    public int OringinalColor => _goodsInfo is { equip: [_, ..] } ? EquipVo?.color ?? 0 : 0;

    /// <summary>The stack that is shown. When none was given, one is made up for equipment, and anything else is looked for in the bag.</summary>
    public PGoods? GoodsInfo
    {
        get => _goodsInfo ??= IsEquip ? GoodsConst.GetEquipPGoodsInfoByGoodsId(GoodsId) : GoodsMode.Instance.GetPGoodsById(Id);
        set
        {
            initContainer();
            _goodsInfo = value;
            _equipVo = null;
            labelTrans.Object.SetActive(false);
            if (value != null)
            {
                GoodsId = value.goodsId;
                Id = value.id;
                SetBind(value.bind);
            }
            if (value != null && IsEquip) HoldEquipment(value);
            else setEquipEffect(null);
        }
    }

    /// <summary>Shows so many of an item, with its tip. One is written as no number, and so is none.</summary>
    public void Show(uint goodsId, uint count = 1, byte bind = 0)
    {
        setGoods(goodsId);
        SetBind(bind);
        updateGoodsSprite();
        setItemCount(count, checkEmpty: false);
    }

    public void Show(PGoodsSimple reward) => Show(reward.id, reward.count, reward.bind);

    /// <summary>Shows a stack wherever it lies, or the empty slot for none.</summary>
    public void Show(PGoods? goods)
    {
        if (goods == null)
        {
            Clear();
            return;
        }
        if (GoodsConst.IsEquip(goods.goodsId)) ClearData(); // the piece itself says all that there is to its kind
        else setGoods(goods.goodsId);
        GoodsInfo = goods;
        SetElement(goods.equip is [var equip, ..] ? equip.elemType : (byte)0);
        updateGoodsSprite();
    }

    /// <summary>Shows a piece that somebody wears, with the glow of its place.</summary>
    public void ShowWorn(PGoods goods, PEquipPos? place)
    {
        Show(goods);
        setEquipEffect(place);
        if (!IsBroken) setMaskColor(Color.White); // it need not fit the player's calling
    }

    /// <summary>Takes an item without drawing it.</summary>
    /// <param name="ShowSuit">The suit of equipment that has no instance.</param>
    public void setGoods(uint goodsId, uint id = 0, bool showEffect = true, int ShowSuit = 0)
    {
        ClearData();
        Id = id;
        GoodsId = goodsId;
        ShowEffect = showEffect;
        var data = BaseDataMgr.instance;
        if (IsEquip)
        {
            GoodsInfo = (id != 0 ? GoodsConst.GetEquipPGoodsInfoById(id) : null) ?? GoodsConst.BuildEquipPGoodsInfo(goodsId, ShowSuit, 0, 0, null);
            Id = id;
            return;
        }
        if (data.Find<SysItemVo>(goodsId) is { } item) _itemVo = item;
        else if (GoodsConst.IsTrump(goodsId) || data.GetDataById<SysMedal>(goodsId) == null) GoodsInfo = null;
        labelTrans.Object.SetActive(false);
        if (goodsId != ItemManager.EMPTY_ICON) BindTips();
    }

    public bool isEmpty() => IsEquip ? _equipVo == null : _itemVo == null;

    /// <param name="m_IsBroken">Also shows it when a piece is broken.</param>
    public void updateGoodsSprite(bool m_IsBroken = true)
    {
        initContainer();
        ItemManager.Instance.InitItemToObj(Object, GoodsId, (byte)GoodsConst.getItemType(GoodsId), _goodsInfo);
        if (GoodsInfo is { } goods) setItemCount(goods.count);
        var isBroken = m_IsBroken && IsBroken;
        labelBroken.Object.SetActive(isBroken);
        if (isBroken)
        {
            setMaskColor(ColorConst.OtherJobEquipmentMask);
            labelBroken.Text = Word(GoodsInfo!.durabilityTime != 0 ? "ItemContainer_200" : "ItemContainer_100");
        }
        updateSoulStar();
    }

    /// <param name="checkEmpty">None draws the empty slot.</param>
    /// <param name="forceShow">Writes 0 and 1 too.</param>
    public void setItemCount(uint count, bool checkEmpty = true, bool forceShow = false)
    {
        initContainer();
        _itemCount = count = Amount(GoodsId, count);
        if (count == 0 && checkEmpty)
        {
            ItemManager.Instance.InitItem(this, ItemManager.EMPTY_ICON);
            return;
        }
        labelNumber.Text = count > LargestWritten ? StringUtils.InTenThousands((ulong)count, forceShow ? "ItemContainer_300" : "ItemContainer_400")
            : count > 1 || forceShow ? $"{count}" : "";
        labelNumber.Object.SetActive(true);
    }

    public uint itemCount() => _itemCount;

    /// <summary>What the player really gets of so many: experience grows with the level of the world.</summary>
    public static uint Amount(uint goodsId, uint count) => goodsId == GoodsConst.EXP_GOODS_ID ? RoleMode.Instance.GetWorldExpAdd(count) : count;

    public void setEquipPos(PEquipPos? equipPos) => this.equipPos = equipPos;

    /// <summary>Forgets the item; its picture stays.</summary>
    public void ClearData()
    {
        initContainer();
        Id = 0;
        GoodsId = 0;
        _goodsInfo = null;
        _itemVo = null;
        _equipVo = null;
        equipPos = null;
        spriteElement.SpriteName = spriteTypeTag.SpriteName = spriteDayTag.SpriteName = "";
        stars.SetActive(false);
    }

    public void Clear()
    {
        ClearData();
        labelBroken.Object.SetActive(false);
        labelTrans.Object.SetActive(false);
        setItemCount(0);
        clearStrenEffect();
        SetBind(0);
        clearSoulStar();
        onPress = null;
    }

    private void HoldEquipment(PGoods goods)
    {
        _equipVo = BaseDataMgr.instance.getEquipVo(goods.goodsId);
        SetStar(_equipVo?.star ?? 0);
        if (RoleMode.Instance.equipList.Exists(worn => worn.id == goods.id)) equipPos ??= RoleMode.Instance.GetEquipPos(goods.pos);
        if (equipPos is { stren: not 0 })
        {
            labelTrans.Text = $"+{equipPos.stren}";
            labelTrans.Object.SetActive(true);
        }
        BindTips();
    }
}
