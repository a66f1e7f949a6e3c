using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// What changes on a player in sight. Each change has a key and up to a few values.
public sealed partial class MapControl
{
    private void Fun_4_10(INetData data)
    {
        var message = data.Read<MapRoleUpdateMsg_4_10>();
        if (Player(message.id) is not { } player) return;
        foreach (var change in message.changeList) Change(player, change.key, change.value);
        if (player == MeVo.instance) MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
    }

    private static void Change(PlayerVo vo, byte key, List<ulong> values)
    {
        var seen = vo.Controller?.GetMeByType<PlayerDisplay>();
        var (first, star) = (At(values, 0), (byte)At(values, 1));
        var id = (uint)first;
        switch (key)
        {
            case Role_BUFF_LIST_CHANGE_KEY or RoleEquipIdChange or RoleFashionIdChange or RoleWingChange or ROLE_UPDATE_MOUNT or ROLE_CHANGEPET or ROLE_MASK
                when vo != MeVo.instance && (seen == null || vo.CreateCallBack != null): // has only just come: all waits for the body, in its order
                ChangeWithBody(vo, key, values);
                break;
            case ROLE_HP_CHANGE_KEY: vo.CurHp = first; break;
            case ROLE_HP_FULL_CHANGE_KEY: vo.Hp = first; break;
            case ROLE_MP_CHANGE_KEY: vo.CurMp = id; break;
            case ROLE_MP_FULL_CHANGE_KEY: vo.Mp = id; break;
            case ROLE_LV_CHANGE_KEY: vo.Level = (int)first; break;
            case Role_BUFF_LIST_CHANGE_KEY when vo != MeVo.instance && seen != null: BuffMode.Instance.BuffListChange(seen, BuffsOf(values)); break;
            case RoleEquipIdChange when id != vo.WeaponId || star != vo.WeaponStar: seen?.ChangeWeapon(id, star); break;
            case ROLE_TITLE_LIST_CHANGE_KEY: vo.titleList = [.. values.Select(static value => (uint)value)]; break;
            case ROLE_VIP_CHANGE_KEY: vo.vip = (byte)first; break;
            case ROLE_FIGHTPOINT_CHANGE_KEY: vo.fightPoint = first; break;
            case RoleFashionIdChange when id != vo.fashionId || star != vo.FashionStar:
                seen?.ChangeFashion(id, star);
                if (vo == MeVo.instance) EquipList.Existing?.DestroyRole();
                break;
            case RoleWingChange: seen?.ChangeWing(id, star); break;
            case CrystalShieldHpChange when first == 0: CrystalShieldMgr.Instance.removeShield(vo.Id); break;
            case ROLE_UPDATE_GUARD_CHANGE:
                vo.guardVO = id != 0 ? new() { guardID = (int)id } : null;
                vo.DataUpdate(PlayerVo.MSG_Change_Guard);
                break;
            case ROLE_UPDATE_MOUNT: ChangeMount(vo, seen, values); break;
            case NAME_COLOR_CHANGE: ChangeNameColor(vo, (byte)first); break;
            case ROLE_COLLECT: vo.Collect = id; break;
            case ROLE_SCORE: vo.Score = id; break;
            case ROLE_REFINE:
                vo.Refine = (ushort)first;
                seen?.SetEffectRefine(vo.Refine);
                break;
            case ROLE_CHANGEPET: ChangeShape(vo, seen, id); break;
            case ROLE_EVIL:
                vo.Evil = (ushort)first;
                (vo.Controller as PlayerControler)?.ResetNameColor();
                AppMap.Instance.ShowSides();
                break;
            case ROLE_ELFN:
                vo.m_ElfVo = id != 0 ? new() { m_ElfId = id } : null;
                vo.DataUpdate(PlayerVo.MSG_Change_ELFN);
                break;
            case ROLE_DANCER:
                vo.dancerVo = id != 0 ? new() { dancerId = id, MasterVo = vo } : null;
                vo.DataUpdate(PlayerVo.MSG_Change_Dancer);
                break;
            case ROLE_ELFN_SKILL:
                vo.m_ElfNSkillList = [.. values.Select(static value => (uint)value)];
                seen?.Controller?.passiveSkillController?.Init();
                break;
            case ROLE_MASK: seen?.ChangeMask(id); break;
        }
    }

    private static void ChangeWithBody(PlayerVo vo, byte key, List<ulong> values) => vo.CreateCallBack += _ => Change(vo, key, values);

    /// <summary>Names may shimmer, each in its way.</summary>
    private static void ChangeNameColor(PlayerVo vo, byte effect)
    {
        var names = LabelColorAutoChangeUtils.Instance;
        if (vo.nameColorChange != 0) names.RemoveById(vo.Id, vo.nameColorChange);
        vo.nameColorChange = effect;
        names.Update(vo.Id, effect, vo.Name ?? "");
    }

    private static void ChangeMount(PlayerVo vo, PlayerDisplay? seen, List<ulong> values)
    {
        vo.MountStar = (byte)At(values, 3);
        if (vo.Controller != null && At(values, 0) == 0) vo.FollowLove = null;
        seen?.ChangeMount((uint)At(values, 0), (byte)At(values, 1), (uint)At(values, 2));
        seen?.SetEffectMountStar(vo.MountStar);
        MountChange(vo);
    }

    /// <summary>The player will mount the same one again.</summary>
    public static void MountChange(PlayerVo changeVo)
    {
        if (changeVo != MeVo.instance || changeVo.MountId == 0) return;
        MountMode.Instance.OrgMountID = changeVo.MountId;
        MountMode.Instance.OrgMountGrade = changeVo.MountGrade;
    }

    /// <summary>Into the shape of a treasure's pet, or back.</summary>
    private static void ChangeShape(PlayerVo vo, PlayerDisplay? seen, uint pet)
    {
        if (pet != 0) DisplayCreater.SetPetChangeVo(vo, pet);
        else DisplayCreater.SetMeVoNoChange(vo, null);
        seen?.ChangeBody(vo, pet != 0, pet != 0 ? GameConst.CHANGE_TRIGGER_STORY : -1, 1);
    }

    /// <summary>Buffs come as pairs of id and level.</summary>
    private static List<uint> BuffsOf(List<ulong> values) => values.ConvertAll(static value => (uint)value);

    private static ulong At(List<ulong> values, int place) => place < values.Count ? values[place] : 0;
}
