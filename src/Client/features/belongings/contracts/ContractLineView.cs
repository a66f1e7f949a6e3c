namespace com.game.module.Contracts;

/// <summary>One level: its signed slots, the next to sign, and the locked rest.</summary>
[InTemplate(PracticeMainView.Template, "ContractView/panel/list/item")]
public sealed partial class ContractLineView : ListRow
{
    [Child] private Label lab_name;
    [Child] private Label lab_attr;
    [Child] private RowList boxGrid;

    private SysContractVo _sysVO = null!;

    /// <summary>What so many signed slots of a level give.</summary>
    public static string Bonus(SysContractVo level, int slots) => $"{PlayerConst.getPropertyNameById((PropertyConst)level.att[0], true)}+{slots * level.att[1]}";

    public void SetInfo(SysContractVo sysVO, PContract? info)
    {
        _sysVO = sysVO;
        var signed = info?.n ?? 0;
        lab_name.Text = GoodsNames.Plain(sysVO.goods[0]);
        lab_attr.Text = Bonus(sysVO, signed);
        boxGrid.Show(Enumerable.Range(0, (int)sysVO.number), (cell, index) => ShowSlot(cell, isSigned: index < signed, isNext: index == signed));
    }

    /// <summary>A click on the slot that is next.</summary>
    public void OnItemClick(SceneObject go) => ContractTipsView.Instance.OpenView(_sysVO, go.Get<ItemContainer>(), false);

    private void ShowSlot(ListRow cell, bool isSigned, bool isNext)
    {
        var slot = cell.Get<ItemContainer>("");
        slot.setTipsActive(false);
        if (isSigned) slot.Show(_sysVO.goods[0]);
        else
        {
            slot.Clear();
            ItemManager.Instance.InitItem(slot, isNext ? ItemManager.EMPTY_ICON : ItemManager.LOCK_ICON);
        }
        cell.Show("lab_sign", isNext);
        cell.Show("hhhd", isNext && ContractMode.Instance.redPointDic.GetValueOrDefault((ContractType)_sysVO.type) == _sysVO.lvl);
        slot.onClick = go =>
        {
            if (isSigned) ContractTipsView.Instance.OpenView(_sysVO, slot, true);
            else if (isNext) OnItemClick(go);
        };
    }
}
