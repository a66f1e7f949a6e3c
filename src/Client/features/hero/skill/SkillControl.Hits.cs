using com.world.bases.consts;

namespace com.game.module.Skill;

// What the fights of others come to: wounds, shields, stolen mana, pulls.
public sealed partial class SkillControl
{
    private const int Upwards = 4, NumberSize = 32;

    /// <summary>Lets health or mana that was won or lost rise over an actor.</summary>
    internal static void ShowChange(ActionDisplay? actor, HeadInfoItemType what, long amount)
    {
        if (actor?.Controller == null) return;
        var (text, sign) = amount < 0 ? ($"{amount}", -1) : ($"+{amount}", 1);
        HeadInfoItemManager.Instance.ShowHeadInfoByTarget(actor, what, text, sign, Upwards, totalShowTime: 1, yRatio: 1, NumberSize, isMe: false);
    }

    /// <summary>Only shown: the health that is left comes in a message of its own.</summary>
    private void Fun_13_13(INetData data)
    {
        var hit = data.Read<SkillDropHpMsg_13_13>();
        var attacker = Fighter(hit.actorType, hit.actorId, hit.actorPet);
        var victim = Fighter(hit.type, hit.roleId, hit.petId);
        if (attacker != null && victim is PetDisplay pet)
        {
            pet.attackPetDisplay = attacker;
            pet.talentSkillController?.PetBeAttack(attacker, hit.dropHp);
        }
        else if (attacker != null && victim is MeDisplay { dancerDisplay: { } dancer } hero)
        {
            dancer.attackMasterDisplay = attacker;
            foreach (var own in hero.PetList) own.attackMasterDisplay = attacker;
        }
        if (victim is { Controller: { AiController: { } mind } body, Vo: BaseRoleVo record }) ShowWound(body, mind, record.CurHp, hit);
    }

    private void Fun_13_15(INetData data)
    {
        var message = data.Read<SkillAbsorbHpMsg_13_15>();
        ShowChange(Scene.GetPlayer(message.rid), HeadInfoItemType.HP, (long)message.addHp);
    }

    private void Fun_13_16(INetData data)
    {
        var shield = data.Read<SkillAddShieldMsg_13_16>();
        CrystalShieldMgr.Instance.addShield(shield.id, shield.skillId, Centre(shield.x, shield.y));
    }

    private void Fun_13_18(INetData data)
    {
        var message = data.Read<SkillSyncMpMsg_13_18>();
        if (message.id != Me.Id) Scene.GetPlayer(message.id)?.playerVo?.CurMp = message.mp;
    }

    private void Fun_13_19(INetData data)
    {
        var message = data.Read<SkillChangeOtherMpMsg_13_19>();
        if (Scene.GetPlayer(message.rid) is not { playerVo: { } record } player) return;
        record.CurMp -= Math.Min(message.mp, record.CurMp);
        ShowChange(player, HeadInfoItemType.MP, -message.mp);
    }

    private void Fun_13_29(INetData data)
    {
        foreach (var pulled in data.Read<SkillPullToMySideMsg_13_29>().list)
        {
            var actor = (SkillSynType)pulled.type switch
            {
                SkillSynType.Monster => Scene.GetMonster($"{pulled.id}"),
                SkillSynType.FOLLOW => Scene.GetFollow($"{pulled.id}"),
                SkillSynType.Elf => Scene.GetDisplay($"{pulled.id}", DisplayType.ELF),
                _ => Fighter(pulled.type, pulled.id, pulled.petId),
            };
            actor?.Pos(pulled.x * Hundredth, pulled.y * Hundredth);
        }
    }

    private void Fun_13_30(INetData data) => Mode.OnSeqKill(data.Read<SkillSeqKillMsg_13_30>());

    private void Fun_13_34(INetData data)
    {
        var message = data.Read<SkillBackKillFlagMsg_13_34>();
        Mode.OnBackKillFlag(message.type, message.id);
    }

    private static ActionDisplay? Fighter(byte type, ulong playerId, uint petId) => (SkillSynType)type switch
    {
        SkillSynType.Player => Scene.GetPlayer(playerId),
        SkillSynType.Pet => Scene.GetPet($"{petId}"),
        _ => null,
    };

    /// <summary>Nobody is shown to die of it: that is for the server to say.</summary>
    private static void ShowWound(BaseControler victim, AiControllerBase mind, ulong health, SkillDropHpMsg_13_13 hit)
    {
        var left = health > hit.dropHp ? health - hit.dropHp : Math.Min(health, 1);
        for (var miss = 0; miss < hit.missTimes; miss++) mind.AddHudView(true, false, false, false, 0, (long)left, ColorConst.Blood, false, false);
        if (hit.dropHp == 0) return;
        mind.AddHudView(false, false, false, false, (long)hit.dropHp, (long)left, ColorConst.Blood, false, false);
        (victim.BeAttackedController as PlayerBeAttackedController)?.StopCollect();
    }
}
