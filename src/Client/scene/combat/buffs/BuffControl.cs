using com.world.bases.consts;

namespace com.world.bases;

public sealed partial class BuffControl : BaseControl<BuffControl>
{
    public const byte UPDATE_ADD_HP = 1, UPDATE_REDUCE_HP = 2;

    private static BuffMode Mode => BuffMode.Instance;

    public void RequestBuffList() => AppNet.gameNet.send(Module_3.write_3_2());

    /// <summary>Nobody has told what ended while the link was lost. The states that go on come with the list.</summary>
    [At(FirstEntry.Buffs)]
    private void AskForWhatIsLeft()
    {
        MeVo.instance.StateFlag &= 1u << GameConst.STATE_POS_ONLINE_HOOK; // who was resting is going to rest again
        RequestBuffList();
    }

    public void AddBuff(byte obj_type, ulong objId, uint buffid, ushort lvl, uint skillId, byte actorType, ulong actorId) =>
        AppNet.gameNet.send(Module_35.write_35_2(obj_type, objId, buffid, lvl, skillId, actorType, actorId));

    public void RemoveBuff(byte obj_type, ulong objId, uint buffid) => AppNet.gameNet.send(Module_35.write_35_4(obj_type, objId, buffid));

    /// <summary>Tells the server of health that the player or a pet of the player's has lost or won without a hit.</summary>
    public void BuffUpdateHpMp(byte type, uint petId, byte opt, ulong diff) => AppNet.gameNet.send(Module_35.write_35_7(type, petId, opt, diff));

    /// <summary>Tells of a buff on the pet of a player. A pet that gives one is named by its master.</summary>
    public void SendPetBuff(uint petId, ulong rid, uint buffId, ushort buffLevel, ActionDisplay? attDisplay)
    {
        var (kind, giver, giverPet) = attDisplay?.Vo switch
        {
            TrumpVo { Type: DisplayType.PET } pet => (GameConst.OBJ_TYPE_PET, pet.MasterVo?.Id ?? 0, (uint)pet.Id),
            { Type: DisplayType.MONSTER } monster => (GameConst.OBJ_TYPE_MONSTER, monster.Id, 0u),
            var other => (GameConst.OBJ_TYPE_ROLE, other?.Id ?? 0, 0u),
        };
        AppNet.gameNet.send(Module_13.write_13_14(rid, buffId, buffLevel, (byte)kind, giver, giverPet));
    }

    private void Fun_3_2(INetData data) => Mode.SetMeBuff(data.Read<RoleListMsg_3_2>().list);

    private void Fun_35_5(INetData data)
    {
        var message = data.Read<BuffUpdateStateMsg_35_5>();
        Mode.UpdateStateFlag(message.type, message.objectId, message.state);
    }

    private void Fun_13_14(INetData data) => AddBuffForPet(data.Read<SkillPetBuffMsg_13_14>());

    public void AddBuffForPet(SkillPetBuffMsg_13_14 message)
    {
        var scene = AppMap.Instance;
        ActionDisplay? giver = message.actorType switch
        {
            GameConst.OBJ_TYPE_MONSTER => scene.GetMonster($"{message.actorId}"),
            GameConst.OBJ_TYPE_ROLE => scene.GetPlayer(message.actorId),
            GameConst.OBJ_TYPE_PET => scene.GetPetByPlayID(message.actorId),
            _ => null,
        };
        Mode.AddBuff(message.buffId, message.level, scene.GetPetByPlayID(message.rid), false, giver, 0, new() { petEvolution = message.petStar });
    }
}
