namespace com.game.module.BossBook;

public sealed partial class BossBookControl : BaseControl<BossBookControl>
{
    private static BossBookMode Mode => BossBookMode.Instance;

    private void Fun_87_1(INetData data)
    {
        Mode.ListBossBooks = data.Read<BossHandbookInfoMsg_87_1>().list;
        Mode.UpdateHhhd();
        Mode.DataUpdate(BossBookMode.UPDATE_INFO);
    }

    private void Fun_87_2(INetData data) => IfGranted(data.Read<BossHandbookUpgradeMsg_87_2>(), Mode.OnBossBookLvUp);
}
