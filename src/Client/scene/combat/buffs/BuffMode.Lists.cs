namespace com.world.bases;

// Whole lists and states from the server, and buffs running out.
public sealed partial class BuffMode
{
    private const float CheckEvery = BuffConst.BUFF_CHECK_INTERVAL / 1000f;

    private readonly List<ActionDisplay> visited = [];
    private double nextTime;

    /// <summary>The player's own list has come; before that nobody's buffs run out.</summary>
    public bool BuffInit { get; private set; }

    /// <summary>The server counts in seconds.</summary>
    public void SetMeBuff(List<PBuff> mebuff)
    {
        var buffs = mebuff.ConvertAll(static buff =>
        {
            var milliseconds = BuffData.IsTimed(buff.type) ? buff.val * 1000ul : buff.val;
            buff.val = (uint)Math.Min(milliseconds, uint.MaxValue);
            var listed = new BuffData(buff, milliseconds);
            if (MeVo.instance.GetBuffForBuffId(buff.id) is { } known) listed.lastTriggerTime = known.lastTriggerTime; // it goes on at its pace
            return listed;
        });
        MeVo.instance.Buffer = buffs;
        BuffInit = true;
        foreach (var buff in buffs)
            if (!IsKnownShield(buff)) CheckSpecialBuff(MeVo.instance, buff.buffVo, buff);
        DataUpdate(UPDATE_ME_BUFF);
        SeqKillView.Instance.UpdateBuffList();
    }

    /// <summary>The server does not know how much a shield has taken. Listed again, with its time in whole seconds, it is not made whole.</summary>
    private static bool IsKnownShield(BuffData buff) =>
        buff.buffVo?.valueArray is [Absorption, ..] && MeVo.instance.BuffAbsorbEndTime > 0
            && MathF.Abs(buff.endTime - MeVo.instance.BuffAbsorbEndTime) <= 1.5f;

    /// <param name="buffList">Id and level of one buff after the other.</param>
    public void BuffListChange(ActionDisplay? actionDisplay, IReadOnlyList<uint>? buffList)
    {
        if (actionDisplay?.Vo is not BaseRoleVo role || buffList == null) return;
        List<BuffData> buffs = [];
        for (var i = 0; i + 1 < buffList.Count; i += 2)
        {
            if (BaseDataMgr.instance.GetSysBuffVo(buffList[i], buffList[i + 1]) is not { } row) continue;
            buffs.Add(MakePBuff(row, null));
            CheckSpecialBuff(role, row, buffs[^1]);
        }
        role.Buffer = buffs;
        Recalculate(role);
    }

    public void UpdateStateFlag(byte type, ulong objId, uint flag)
    {
        var role = type switch
        {
            GameConst.OBJ_TYPE_ROLE => objId == MeVo.instance.Id ? MeVo.instance : AppMap.Instance.GetPlayer(objId)?.GetVo(),
            GameConst.OBJ_TYPE_MONSTER => AppMap.Instance.GetMonster($"{objId}")?.Monster,
            _ => null,
        };
        role?.StateFlag = flag;
    }

    // ---- time ----------------------------------------------------------------------------------------------------------

    [At(EveryTick.Buffs)]
    public void Update()
    {
        if (!BuffInit || Clock.Time <= nextTime) return;
        nextTime = Clock.Time + CheckEvery;
        CheckBuffs();
    }

    public void CheckBuffs()
    {
        if (MapParser.Instance.IsChange) return;
        var scene = AppMap.Instance;
        CheckBuffsOne(MeVo.instance, scene.me, GameConst.OBJ_TYPE_ROLE);
        visited.AddRange(scene.monsterList);
        foreach (var player in scene.playerList)
            if (player != scene.me && player.Controller?.AiController != null) visited.Add(player);
        visited.AddRange(scene.petList);
        try
        {
            foreach (var actor in visited)
                if (actor.Vo is BaseRoleVo role) CheckBuffsOne(role, actor, KindOf(actor));
        }
        finally { visited.Clear(); }
    }

    public void CheckBuffsOne(BaseRoleVo roleVo, ActionDisplay? actionDisplay, byte objType)
    {
        var hasLost = false;
        for (var i = roleVo.BufferCount - 1; i >= 0; i--)
        {
            if (roleVo.GetBuff(i) is not { } buff) continue; // the last one has killed its bearer
            if (!CheckExpire(buff))
            {
                if (actionDisplay != null) buff.TriggerEvent(roleVo, actionDisplay);
                continue;
            }
            hasLost = roleVo.removeBuff(buff.id);
            if (!roleVo.IsMe || VoUtils.IsGlobalBuff(buff.buffVo)) continue;
            BuffControl.Instance.RemoveBuff(objType, roleVo.Id, buff.id);
            DataUpdate(REMOVE_ME_BUFF);
        }
        if (hasLost) Recalculate(roleVo);
    }

    public bool CheckExpire(BuffData buff) => BuffData.IsTimed(buff.type) && (float)Clock.RealTime >= buff.endTime;
}
