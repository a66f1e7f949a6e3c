namespace com.game.module.Equipment;

// While the hero fights alone, weak loot is taken apart as the settings say.
public sealed partial class Equip1Control
{
    private const float QuietSeconds = 1, DisposalDelay = 2;

    /// <summary>No disposal runs before this moment.</summary>
    private double f_AutoEquipDestoryTime;

    /// <summary>The request that is on its way was not the player's.</summary>
    private bool isAutoEquipDestory;

    private static SystemSettingMode Settings => SystemSettingMode.Instance;

    /// <summary>Goods have come. A whole burst of them leads to one disposal, once it has been quiet for a moment.</summary>
    public void AutoEquipDestory()
    {
        if (!BattleMode.Instance.IsHalfAutoSystem) return;
        if (Settings is { sysAutoDestroy1: false, sysAutoDestroy2: false, sysAutoDestroy3: false, sysAutoDestroy4: false }) return;
        f_AutoEquipDestoryTime = Clock.Time + QuietSeconds;
        Timers.After(DisposalDelay, DisposeIfQuiet);
    }

    public void EquipDestory()
    {
        List<PKeyValue> weak =
        [
            .. from piece in Enumerable.Reverse(GoodsMode.Instance.GetEquipListInBag())
            where VoUtils.GetEquiptVo(piece) is { } row && IsDisposable(row) && !EquipPutOnMode.Instance.IsOffered(piece.id)
            select new PKeyValue { key = piece.id, val = piece.count },
        ];
        if (weak.Count == 0) return;
        Lifetimes.Link.AtEnd(this, () => isAutoEquipDestory = false); // no reply comes any more
        isAutoEquipDestory = true;
        EquipDestroy(weak);
    }

    private void DisposeIfQuiet()
    {
        if (Existing != this || Clock.Time <= f_AutoEquipDestoryTime) return; // another player may have signed in meanwhile
        EquipDestory();
        f_AutoEquipDestoryTime = float.MaxValue;
    }

    private static bool IsDisposable(SysEquipVo row) =>
        row is { pos: not (GoodsConst.POS_NECKLACE or GoodsConst.POS_RING), destroy.Length: > 0 }
        && row.grade <= Settings.sysAutpPopup_Select
        && (row.color, row.star) switch
        {
            (GoodsConst.BLUE, _) => Settings.sysAutoDestroy1,
            (GoodsConst.PURPLE, 1) => Settings.sysAutoDestroy2,
            (GoodsConst.PURPLE, 2) => Settings.sysAutoDestroy3,
            (GoodsConst.ORANGE, 1) => Settings.sysAutoDestroy4,
            _ => false,
        };
}
