using com.game.module.Trump;
using com.world.bases.consts;

namespace com.world.bases;

// Pets, health, statues, NPCs and what lies about, as the server tells of them.
public sealed partial class MapControl
{
    private const float Hundredths = 100;

    private void Fun_4_22(INetData data)
    {
        if (AppMap.Instance.GetPetByPlayID(data.Read<MapPetDieMsg_4_22>().roleId) is { } pet) DoPetDeath(pet);
    }

    public void DoPetDeath(PetDisplay pet)
    {
        if (pet is not { Controller: { ACTControler: { State: not ActionState.DEATH } } controler, Vo: BaseRoleVo vo }) return;
        BuffMode.Instance.RemoveAllBuff(pet, BuffMode.BUFF_ALL, int.MaxValue);
        vo.CurHp = 0;
        if (controler.AttackController != null) DirectHit.Kill(controler);
        else controler.DoDeath();
    }

    private void Fun_4_23(INetData data)
    {
        var message = data.Read<MapPetMoveMsg_4_23>();
        if (AppMap.Instance.GetPetByPlayID(message.id)?.Controller is not ActionControler walker) return;
        var (x, z) = ((short)message.x / Hundredths, (short)message.y / Hundredths);
        if (message.isJump) (walker.AiController as PetAiController)?.ReturnToMaster(true, x, z);
        else AutoRoad.moveTo(walker, new(x, 0, z));
        walker.SetAutoRunEndPosition(x, z);
    }

    /// <summary>Another line-up of a player's pets.</summary>
    private void Fun_4_24(INetData data)
    {
        var message = data.Read<MapPetActiveUpdateMsg_4_24>();
        if (Player(message.rid) is not { } player) return;
        player.ClearLingBaoList();
        foreach (var pet in message.list)
        {
            if (!player.battleTrumpDic.TryGetValue(pet.trumpId, out var trump)) trump = TrumpLogic.CreateTrumpVo(pet.trumpId, 1, 0, 0);
            trump.Id = pet.trumpId;
            trump.Hp = pet.hpFull;
            trump.CurHp = pet.hp;
            trump.pTrump?.grade = pet.grade;
            player.AddLingBaoVO(trump);
        }
        AppMap.Instance.GetPlayer(message.rid)?.ResetAllPet();
    }

    /// <summary>Health as the server knows it. Late news never heal, save somebody who is all but dead.</summary>
    private void Fun_4_25(INetData data)
    {
        const ulong allButDead = 20;
        foreach (var news in data.Read<MapUpdateObjHpMsg_4_25>().list)
        {
            if (Seen(news) is not { Vo: BaseRoleVo vo } display) continue;
            if (vo is MonsterVo) DamageCheck.Instance.OtherReduceHp(vo, display, null, vo.CurHp - Math.Min(news.hp, vo.CurHp), vo.CurHp, null, false, false);
            vo.Hp = news.hpFull;
            if (news.isInc || news.hp < vo.CurHp || vo.CurHp < allButDead) vo.CurHp = news.hp;
            if (vo == MeVo.instance) MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
        }
    }

    private static ActionDisplay? Seen(PMapObjHp news) => news.type switch
    {
        1 => AppMap.Instance.GetMonster(Text(news.id)),
        2 => AppMap.Instance.GetPlayer(news.id),
        3 => AppMap.Instance.GetPlayer(news.id)?.GetPetDisplay(news.petId),
        9 => AppMap.Instance.GetDisplay(Text(news.id), DisplayType.ELF) as ActionDisplay,
        _ => null,
    };

    // ---- what lies about ---------------------------------------------------------------------------------------------

    private void Fun_4_26(INetData data) => AddElemList(data.Read<MapElemEnterMsg_4_26>().elems);

    private void Fun_4_27(INetData data)
    {
        foreach (var id in data.Read<MapElemLeaveMsg_4_27>().ids) MapElemsMgr.Instance.RemoveTrap(id);
    }

    /// <summary>Takes something: it is gone at once, whatever the server will say.</summary>
    public void PickElemBuff(ulong id)
    {
        AppNet.gameNet.send(Module_4.write_4_28((uint)id));
        MapElemsMgr.Instance.RemoveTrap(id);
    }

    private void Fun_4_28(INetData data)
    {
        var message = data.Read<MapElemRemoveMsg_4_28>();
        if (message.code != 0) ErrorCodeManager.ShowError(message.code);
        else MapElemsMgr.Instance.PlayEffect(message.id);
    }

    private void Fun_4_35(INetData data)
    {
        var mode = MapMode.Instance;
        foreach (var statue in data.Read<MapMonumentInfoMsg_4_35>().list)
        {
            if (statue.type == 1) mode.pMonument = statue;
            else if (statue.type == 2) mode.pMonumentSugar = statue;
            else if (statue.type == 3) mode.pMounmentSalt = statue;
        }
        mode.CreateMonument();
        mode.CreateMonumentSugar();
        mode.CreateMonumentSalt();
    }

    // ---- NPCs --------------------------------------------------------------------------------------------------------

    private void Fun_4_36(INetData data)
    {
        foreach (var npc in data.Read<MapNpcEnterMsg_4_36>().npcs)
            NpcMgr.Instance.addServerNpc(Text(MeVo.instance.mapId), npc.id, npc.npcId, TileConstant.ToWorld(npc.x), TileConstant.ToWorld(npc.y), npc.enterNum);
    }

    private void Fun_4_37(INetData data)
    {
        foreach (var id in data.Read<MapNpcLeaveMsg_4_37>().ids) NpcMgr.Instance.RemoveNpc(Text(id));
    }

    private void Fun_4_38(INetData data)
    {
        var message = data.Read<MapUpdateNpcEnterNumMsg_4_38>();
        if (AppMap.Instance.GetServerNpc(Text(message.id)) is not { Vo: NpcVo npc } display) return;
        npc.currEnterNum = message.enterNum;
        display.SetFBNumInfo(LanguageManager.GetWord("MapControl_900", $"{npc.currEnterNum}", $"{npc.enterNumMax}"));
        MapMode.Instance.DataUpdateWithParam(MapMode.UPDATE_NPCFB_ENTERNUM, new[] { (uint)npc.Id, (uint)message.enterNum });
    }

    // ---- fights ------------------------------------------------------------------------------------------------------

    private void Fun_4_39(INetData data)
    {
        var kill = data.Read<MapKillNoticeMsg_4_39>();
        if (kill.killerId == MeVo.instance.Id) Tell("MapControl_1000", kill.bekilledName);
        else if (kill.bekilledId == MeVo.instance.Id) Tell("MapControl_1100", kill.killerName);

        static void Tell(string key, string name) => MessageManager.Show(LanguageManager.GetWord(key, $"[FF0001]{name}[-]"));
    }

    private void Fun_4_50(INetData data) => MapMode.Instance.UpdateEnemyLocal(data.Read<MapWhereIsTheEnemyMsg_4_50>());

    public void WhereEnemy() => AppNet.gameNet.send(Module_4.write_4_50());

    public void ChangeDungeonLeftTime(uint leftTime) => MapMode.Instance.UpdateExpire(leftTime);
}
