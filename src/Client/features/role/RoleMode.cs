namespace com.game.module.Role;

public sealed partial class RoleMode : BaseMode<RoleMode>
{
    public const int UPDATE_ROLE_ATTR = 6, UPDATE_MONSTER_ANGER = 5813, UPDATE_ROLE_DIE = 40006, UPDATE_MONSTER_DIE = 40007;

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

    /// <summary>The player has had a weapon once. Until then nobody is seen with one.</summary>
    public bool m_isWeapon { get; private set; }

    public bool IsWeapon() => m_isWeapon |= GetCurEquipSetList(0).Exists(static goods => goods.pos == GoodsConst.POS_WEAPON);

    /// <summary>The player has turned. Nobody needs to know that yet.</summary>
    public void SendStatuChange() { }
}
