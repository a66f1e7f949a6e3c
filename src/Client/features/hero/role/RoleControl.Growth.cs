using System.Globalization;

namespace com.game.module.Role;

// Experience and levels.
public sealed partial class RoleControl
{
    private const byte SilentGain = 1;
    private const int ShareEvery = 5;

    public void ShowRoleAddExp(uint addExp)
    {
        if (Me.Controller?.Me is not ActionDisplay { Controller: not null } hero) return;
        var bonus = Me.expRate == 0 ? "" : $"(+{Me.expRate.ToString(CultureInfo.InvariantCulture)}%)";
        HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Exp, $"+{addExp}{bonus}", isMe: true);
    }

    private void Fun_3_10(INetData data)
    {
        var gain = data.Read<RoleExpIncMsg_3_10>();
        Me.exp += gain.inc;
        Me.expRate = gain.rate / 100f;
        Mode.DataUpdate(RoleMode.UPDATE_EXP);
        if (gain.type != SilentGain) ShowRoleAddExp(gain.inc);
    }

    private void Fun_3_11(INetData data)
    {
        var message = data.Read<RoleUpgradeMsg_3_11>();
        var (before, level) = (Me.Level, (int)message.lvl);
        Me.exp = message.exp;
        Me.expFull = message.expFull;
        Me.Level = level;
        Turns.LetStarsFall();
        Mode.PlayerUpgrade(before, level);
        Moments.Run<LevelGained>();
    }

    [At(LevelGained.BetterEquipment)]
    private static void LookForBetterEquipment() => GoodsMode.Instance.UpdateEquipReMind();

    [At(LevelGained.Share)]
    private static void OfferToShare()
    {
        if (Mode.newLevel % ShareEvery == 0) DifferentManager.instance.FacebookShare(FacebookShareType.LEVEL_UP);
    }
}
