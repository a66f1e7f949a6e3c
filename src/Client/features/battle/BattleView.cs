namespace com.game.module.Battle;

/// <summary>The screen of a fight.</summary>
[Unbuilt]
public sealed partial class BattleView : BaseView<BattleView>
{
    public override void OpenView() { }

    public void ContinueGuaJi() { }

    /// <summary>Warns of a boss.</summary>
    public void ShowWaining() { }

    public void PlayMonsterBornStory(int monsterId, ClosedCallback? callBack) => callBack?.Invoke();

    public void ResetGuide() { }

    /// <summary>Counts a drop that has reached the player.</summary>
    public void AddItemNum(uint goodsId, uint count) { }

    public void HideHalfAiStatus() { }
}
