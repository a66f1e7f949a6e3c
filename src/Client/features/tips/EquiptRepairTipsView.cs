namespace com.game.module.Tips;

/// <summary>Offers to repair a broken piece.</summary>
[Unbuilt]
public sealed partial class EquiptRepairTipsView : BaseView<EquiptRepairTipsView>
{
    public void OpenView(PGoods goods, SysEquipVo equipVo, byte repos) { }
}
