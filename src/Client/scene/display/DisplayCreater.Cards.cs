using com.game.module.Role;

namespace com.world.bases;

// Transformation cards: buffs that give a player the shape of a companion, in cities and guild halls.
public static partial class DisplayCreater
{
    /// <summary>Fashion that the player at this client wears shines by the strength of its place.</summary>
    private const byte FashionPlace = GoodsConst.POS_FASHION;

    /// <summary>Puts the record into the shape that its buffs give, or out of it; tells whether its look has changed.</summary>
    public static bool CheckChangeCard(PlayerVo vo, Action<BaseDisplay>? callback = null) =>
        CheckChangeCard(vo, [.. vo.Buffer.Select(static buff => buff.id)], callback);

    public static bool CheckChangeCard(PlayerVo vo, List<uint> buffList, Action<BaseDisplay>? callback)
    {
        if (MapParser.Instance.MapVo?.type is MapTypeConst.CITY_MAP or MapTypeConst.GUILD_MAP_TYPE)
            return CheckChangeCard(vo, buffList.Find(static id => Card(id)?.type == BuffConst.BUFF_TYPE_CHANGE_CARD), callback);
        if (!vo.ChangedBody) SetMeVoNoChange(vo, callback);
        return false;
    }

    public static bool CheckChangeCard(PlayerVo vo, uint buffId, Action<BaseDisplay>? callback)
    {
        var (wasChanged, before) = (vo.ChangedBody, vo.ChangeId);
        if (Card(buffId) is { valueArray: [var pet, ..] })
        {
            SetPetChangeVo(vo, (uint)pet);
            vo.ChangedBody = true;
            vo.ChangedTriggerType = GameConst.CHANGE_TRIGGER_CARD_BUFF;
            return !wasChanged || vo.ChangeId != before;
        }
        var isFromCard = vo.ChangedTriggerType == GameConst.CHANGE_TRIGGER_CARD_BUFF;
        if (wasChanged && !isFromCard) return false;
        SetMeVoNoChange(vo, callback);
        return wasChanged;
    }

    /// <summary>Gives the record a companion's shape.</summary>
    public static void SetPetChangeVo(PlayerVo vo, uint trumpId)
    {
        vo.ChangedTargetType = GameConst.CHANGE_TARGET_PET;
        vo.ChangeId = trumpId;
        if (BaseDataMgr.instance.GetSysTrump(trumpId) is not { } pet) return;
        vo.ClothUrl = ModelUrl("Monster", pet.model);
        vo.Mapping = TextureUrl("Monster", pet.model, pet.trump_res is [var print, ..] ? print : pet.model);
    }

    /// <summary>Gives the record its own shape back, with all that it wears.</summary>
    public static void SetMeVoNoChange(PlayerVo vo, Action<BaseDisplay>? callback)
    {
        vo.ChangedBody = false;
        vo.ChangeAttackRadio = 1;
        vo.ModelID = BaseDataMgr.instance.GetSysRoleBaseInfo(vo.job)?.Model;
        vo.ClothUrl = ModelUrl("Role", vo.ModelID ?? "");
        if (vo == MeVo.instance) vo.FashionStar = (byte)(RoleMode.Instance.GetEquipPos(FashionPlace)?.stren ?? 0);
        vo.WearOwnLooks();
        if (callback != null) vo.ModelLoadCallBack = callback;
    }

    private static SysBuffVo? Card(uint buffId) => buffId == 0 ? null : BaseDataMgr.instance.GetSysBuffVo(buffId, 1);
}
