namespace com.game.module.Gems;

/// <summary>One of a place's six sockets. Five open with the level; the last is a privilege.</summary>
public sealed class GemSlotItem : Component
{
    public const int VipIndex = 5;
    private const int SocketPrivilege = 42;

    public int index { get; private set; }
    public bool isLock { get; private set; }
    public ItemContainer item => Get<ItemContainer>()!;

    public void Init(int index)
    {
        this.index = index;
        item.ShowQuietly(null);
        UpdateLock();
    }

    public void UpdateLock()
    {
        var label = Object.Get<Label>("lab_lv")!;
        if (index == VipIndex)
        {
            var vip = BaseDataMgr.instance.GetDataListByType<SysVipDroitVo>().FirstOrDefault(static row => row.type == SocketPrivilege)?.vip;
            isLock = MeVo.instance.vip < vip;
            label.Text = $"VIP{vip}";
            label.Object.SetActive(isLock);
            return;
        }
        isLock = MeVo.instance.Level < RuneMode.slotUnLockLvl[index];
        label.Text = $"Lv.{RuneMode.slotUnLockLvl[index]}";
        label.Object.SetActive(isLock);
    }

    public void SetSelectState(bool on) => item.SetActive("selectBG", on);

    /// <param name="gem">0 for none.</param>
    internal void Show(uint gem, bool showsLock)
    {
        item.SetActive("lock", showsLock);
        if (gem == 0) item.Clear();
        else
        {
            item.Show(gem, bind: 1);
            item.setGemEffect(gem);
        }
    }
}
