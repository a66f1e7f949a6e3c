namespace com.game.module.Role;

public sealed partial class RoleMode : BaseMode<RoleMode>
{
    /// <summary>What the player wears, of all sets.</summary>
    public List<PGoods> equipList = [];

    /// <summary>How far each place of equipment has been developed.</summary>
    public List<PEquipPos> equipPos = [];

    public List<PGoods> otherList = [];

    /// <summary>What is worn in a set, and what belongs to every set. 0 is the set that the player has on.</summary>
    public List<PGoods> GetCurEquipSetList(byte set)
    {
        var wanted = set == 0 ? MeVo.instance.EquipSet : set;
        return equipList.FindAll(goods => goods.set == wanted
            || goods.pos is GoodsConst.POS_FASHION or GoodsConst.POS_WING or GoodsConst.POS_MARRY_RING);
    }

    public PEquipPos? GetEquipPos(byte pos) => equipPos.Find(place => place.pos == pos);
}
