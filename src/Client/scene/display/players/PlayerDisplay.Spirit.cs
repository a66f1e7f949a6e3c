using com.game.module.FightAwake;
using com.world.bases.consts;

namespace com.world.bases;

// An awakened fight spirit: the player takes its body, or a copy of the player appears and fights along.
public partial class PlayerDisplay
{
    private const string Arrival = "40000";

    /// <summary>Spirits that are monsters bear no weapon and move like monsters.</summary>
    private const int MonsterRoute = 1;

    /// <summary>The shape of the spirit that the player is; in another shape the spirit rests.</summary>
    private SysFightAwakeVo? SpiritShape => playerVo is { FightSpirit: { } spirit, ChangedBody: false }
        ? BaseDataMgr.instance.GetDataById<SysFightAwakeVo>(spirit.lvl) : null;

    /// <summary>The body does not show what the record says.</summary>
    public bool NeedChangeSpirit => playerVo is { } player && isSpirit != (player.FightSpirit != null);

    public override void CreateMode(string? url)
    {
        if (SpiritShape is not { } shape)
        {
            isSpirit = false;
            LoadBody(url, Vo?.Mapping);
            return;
        }
        isSpirit = true;
        var kind = shape.route == MonsterRoute ? "Monster" : "Role";
        LoadBody(DisplayCreater.ModelUrl(kind, shape.model), DisplayCreater.TextureUrl(kind, shape.model, shape.res));
    }

    public override void CreateWeapon(string? url, string? effectUrl)
    {
        isSpiritWeapon = SpiritShape is { route: not MonsterRoute };
        if (isSpiritWeapon)
        {
            url = Vo!.weaponUrl;
            effectUrl = Vo.weaponEffectUrl;
        }
        base.CreateWeapon(url, effectUrl);
    }

    /// <summary>Lets the spirit appear beside the player, if one is due and none is there.</summary>
    public void CreateFightSpirit()
    {
        if (Controller == null || playerVo is not { NeedCreateFightSpirit: { } spirit } player) return;
        if (!FightAwakeMode.Instance.canCreatFight)
        {
            FightAwakeMode.Instance.canCreatFight = true;
            return;
        }
        if (PlayerMgr.Instance.getFollowFromByMaster(player.Id).Exists(static follower => follower.FightSpirit != null)) return;

        var copy = CopyOf(player, spirit);
        PlayerMgr.Instance.addFollow(copy);
        EffectMgr.Instance.CreateMainEffect(Arrival, new(copy.X, Controller.Transform.Position.Y, copy.Y));
    }

    private PlayerVo CopyOf(PlayerVo player, PWorkFightSpirit spirit)
    {
        var at = Controller!.Transform.Position;
        var distance = Randomizer.Range(1f, 2f);
        var copy = PlayerVo.CopyOf(player, at + new System.Numerics.Vector3(Side(), 0, Side()) * distance);
        copy.FightSpirit = spirit;
        return copy;

        static int Side() => Randomizer.Range(0, 2) * 2 - 1;
    }
}
