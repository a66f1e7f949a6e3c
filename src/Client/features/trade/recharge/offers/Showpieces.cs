using System.Numerics;

namespace com.game.module.Recharge;

/// <summary>What an offer puts on its stage. Each table numbers these in its own way; the VIP gifts' numbers are the ones here.</summary>
public enum ExhibitKind
{
    None, Wing, Fashion, Mount, Treasure, Elf, Effect, Guard, Weapon,

    /// <summary>By the id of its row.</summary>
    Monster,

    /// <summary>A monster, mount or pet by the number of its model, in the print made for panels.</summary>
    Creature,

    /// <summary>Without the player's figure.</summary>
    LoneWing,
}

public static class Showpieces
{
    private const float MountAngle = 225, FromBehind = 20;

    /// <summary>The kind, and the model for the player's calling, of a VIP level's gift.</summary>
    public static (ExhibitKind Kind, uint Id) Of(SysVipGiftVo gift) => (ExhibitKind)gift.model_type switch
    {
        _ when gift.model.Length == 0 => default,
        (ExhibitKind.Wing or ExhibitKind.Fashion) and var worn => (worn, Rewards.ForJob(gift.model)),
        <= ExhibitKind.Effect and var kind => (kind, gift.model[0]),
        _ => default,
    };

    /// <summary>From a table's size (0 fits the stage), three angles and height.</summary>
    public static StagePose Pose<T>(float scale, T[] angles, float height) where T : INumber<T> =>
        Array.ConvertAll(angles, float.CreateChecked) is [var x, var y, var z, ..] ? new(scale, y, height) { Tilt = x, Lean = z } : new(scale, Height: height);

    /// <summary>The side from which a kind looks best.</summary>
    public static StagePose PoseOf(ExhibitKind kind, uint id) => new(Angle: kind switch
    {
        ExhibitKind.Mount => MountAngle,
        ExhibitKind.Wing => FromBehind,
        ExhibitKind.Effect => 0,
        ExhibitKind.Treasure => BaseDataMgr.instance.GetSysTrump(id)?.show_angle ?? 180,
        _ => 180,
    });

    public static string NameOf(ExhibitKind kind, uint id) => kind switch
    {
        ExhibitKind.Wing or ExhibitKind.Fashion or ExhibitKind.Weapon => BaseDataMgr.instance.GetDataById<SysWardrobeVo>(id)?.name,
        ExhibitKind.Mount => BaseDataMgr.instance.GetDataById<SysMount>(id)?.name,
        ExhibitKind.Treasure => BaseDataMgr.instance.GetSysTrump(id)?.name,
        ExhibitKind.Elf => BaseDataMgr.instance.GetDataById<SysElfVo>(id)?.name,
        ExhibitKind.Effect => BaseDataMgr.instance.getGoodsVo(id)?.name,
        _ => null,
    } ?? "";

    /// <summary>The stage drops whatever was still on its way for an earlier choice.</summary>
    public static void Exhibit(this ModelStage stage, ExhibitKind kind, uint id, StagePose? pose = null, int hands = RoleDisplay.Unarmed)
    {
        var me = MeVo.instance;
        pose ??= PoseOf(kind, id);
        switch (kind)
        {
            case ExhibitKind.Wing: stage.Show(ready => Exhibits.Role(ready, me.job, 0, me.fashionId, id, hands: hands), pose, Perform); break;
            case ExhibitKind.LoneWing: ShowLoneWing(stage, id, pose); break;
            case ExhibitKind.Fashion: stage.Show(ready => Exhibits.Role(ready, me.job, 0, id, hands: hands), pose, Perform); break;
            case ExhibitKind.Weapon: stage.Show(ready => new LoneWeapon(id, ready), pose); break;
            case ExhibitKind.Mount: stage.Show(ready => new LoneMount(id, 1, ready), pose); break;
            case ExhibitKind.Treasure: stage.Show(ready => Exhibits.Pet(id, ready), pose); break;
            case ExhibitKind.Elf: stage.Show(ready => Exhibits.Elf(id, ready), pose); break;
            case ExhibitKind.Guard: stage.Show(ready => Exhibits.Guard(id, ready), pose); break;
            case ExhibitKind.Monster: stage.StandMonster(id, pose.Scale, angle: pose.Angle); break;
            case ExhibitKind.Creature: stage.ShowMonster(id, $"{id}00", pose); break;
            case ExhibitKind.Effect: stage.Show(UrlUtils.GetUIEffectUrl($"{id}"), pose: pose); break;
            default: stage.Clear(); break;
        }

        void Perform(SceneObject hero) => stage.Display!.PlayUIShow(callBack: null, Cancel: true);
    }

    /// <summary>Tables name a look of the wardrobe; the server's offers name the model itself, in its first print.</summary>
    private static void ShowLoneWing(ModelStage stage, uint id, StagePose pose)
    {
        if (BaseDataMgr.instance.Find<SysWardrobeVo>(id) != null) stage.Show(DisplayCreater.getWingModelUrl(id), DisplayCreater.getWingMappingUrl(id), pose);
        else stage.Show(DisplayCreater.ModelUrl("wing", id), DisplayCreater.TextureUrl("wing", id, $"{id}01"), pose);
    }
}
