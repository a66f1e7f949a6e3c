namespace com.game.module.Role;

// The player who was looked at last.
public sealed partial class RoleMode
{
    public List<PGoods> otherList = [];
    public List<PEquipPos> otherEquipPos = [];

    public List<PRoleAttr>? otherAttr { get; set; }

    /// <summary>Whom the window of another player shows.</summary>
    public PRoleAttr? Other => otherAttr is [var role, ..] ? role : null;

    public int OtherFireEquipNum => Count(otherList, Fire);
    public int OtherIceEquipNum => Count(otherList, Ice);
    public int OtherThunderEquipNum => Count(otherList, Thunder);

    public PGoods? GetOtherPGoods(uint id) => otherList.Find(goods => goods.id == id);

    public void UpdateOtherInfo(List<PRoleAttr> roleAttr)
    {
        otherAttr = roleAttr;
        DataUpdate(UPDATE_OTHER_INFO);
    }

    public void UpdateOtherEquips(List<PGoods> goodsList, List<PEquipPos> equipList)
    {
        otherList = goodsList;
        otherEquipPos = equipList;
        DataUpdate(UPDATE_OTHER_EQUIP);
    }
}
