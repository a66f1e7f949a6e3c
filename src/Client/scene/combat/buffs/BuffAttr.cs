using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Works out what their buffs make of monsters, pets, and the players whom this client plays itself.</summary>
public sealed class BuffAttr : Singleton<BuffAttr>
{
    private const uint ArenaMap = 60001;

    private readonly Dictionary<int, int> changes = [];

    /// <summary>Nothing changes for an actor of whom it is not known how it is without buffs.</summary>
    public void CalcAttr(BaseRoleVo roleVo)
    {
        var isRestored = roleVo switch
        {
            TrumpVo { Type: DisplayType.PET } pet => BuffMode.Instance.GetTrumpBaseAttr(pet),
            MonsterVo { Type: DisplayType.MONSTER } monster => MapMode.Instance.GetMonsterBaseAttr(monster),
            _ => GetPlayerBaseAttr(roleVo),
        };
        if (!isRestored) return;
        var bits = 0u;
        changes.Clear();
        foreach (var buff in roleVo.Buffer)
        {
            if (buff.buffVo is not { valueArray: [var effect, var mode, var amount, ..] } row) continue;
            if (effect >= BuffMode.FIRST_STATE) bits |= BuffMode.GetBuffStateFlag(effect);
            else if (row.type == BuffConst.BUFF_TYPE_ATTR)
            {
                var change = mode == BuffMode.AS_SHARE ? (int)((int)roleVo.GetAttrValueById(effect) / GameConst.PROB_FULL_F * amount) : amount;
                ChangeAttrDic(changes, effect, buff.pBuff.isDebuff == 1 ? -change : change);
            }
        }
        foreach (var (id, change) in changes) roleVo.SetAttrById(id, (ulong)Math.Max((long)roleVo.GetAttrValueById(id) + change, 0));
        if (bits != roleVo.StateFlag) roleVo.StateFlag = bits;
    }

    public void ChangeAttrDic(Dictionary<int, int> addAttrs, int attrId, int value) => addAttrs[attrId] = addAttrs.GetValueOrDefault(attrId) + value;

    /// <summary>Gives an opponent its own attributes back, where the fight knows them.</summary>
    public bool GetPlayerBaseAttr(BaseRoleVo playerVo)
    {
        BaseRoleVo? own = MapParser.Instance switch
        {
            { MapVo.subtype: MapTypeConst.ADVENTURE_COPY } => AdventureMode.Instance.baseVsPlayerAttr,
            { MapId: ArenaMap } => ArenaMode.Instance.baseVsPlayerAttr,
            { IsShenMoDian: true } => ShenMoDianMode.Instance.baseVsPlayerAttr,
            { MapVo: { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DEVILME_COPY } } => StateLevelModel.Instance.DevilMeBaseAttrVo,
            _ when GuardMode.Instance.bGuardMap => GuardMode.Instance.GetBaseAttr(playerVo.Id),
            { IsLuanDouMini: true } => LuanDouMiniMode.Instance.playerVoMap.GetValueOrDefault(playerVo.Id),
            _ => null,
        };
        if (own != null) playerVo.setAttr(own, false);
        return own != null;
    }
}
