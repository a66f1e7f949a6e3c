using System.Numerics;

namespace com.game.module.Tips;

// Tips of what is no item.
public sealed partial class TipsManager
{
    /// <param name="data">A treasure's id, or any of its records.</param>
    public void openTrumpTips(object? data, UIWidgetContainer container, PopupRule popupRule)
    {
        var (tip, at) = (TrumpTipsView.Instance, container.Transform.Position);
        switch (data)
        {
            case uint id: tip.openViewByTrumpId(id, popupRule, at.X, at.Y); break;
            case int id: tip.openViewByTrumpId((uint)id, popupRule, at.X, at.Y); break;
            case PTrump trump: tip.openViewByTrumpVo(trump, popupRule, at.X, at.Y); break;
            case TrumpVo trump: tip.openViewByTrumpVo(trump, popupRule, at.X, at.Y); break;
            case LingBaoGroupItemVO group: tip.openViewByTrumpVo(group, popupRule, at.X, at.Y); break;
            case PTrumpSetSnapshot snapshot: tip.openViewByTrumpVo(snapshot, popupRule, at.X, at.Y); break;
            case not null: Log.Error($"there is no tip for {data}"); break;
        }
    }

    public void regisetTipsByTrump(object? data, UIWidgetContainer container, PopupRule popupRule) =>
        SetPress(container, data == null ? null : WhilePressed<TrumpTipsView>(popupRule, _ => openTrumpTips(data, container, popupRule)));

    public void regisetTipsByPPower(PPower? data, UIWidgetContainer container, PopupRule popupRule, PowerTipsType type) =>
        SetPress(container, data == null ? null
            : WhilePressed<PowerTipsView>(popupRule, at => PowerTipsView.Instance.openViewByPPower(data, popupRule, at.X, at.Y, (int)type)));

    public void openTipsByMonsterId(uint monsterId, MonsterContainer? monsterContainer, PopupRule popupRule, ViewLayer layerType)
    {
        if (monsterContainer == null) Log.Error("can not be null");
        else SetPress(monsterContainer,
            WhilePressed<MonsterTipsView>(popupRule, at => MonsterTipsView.Instance.openViewByMonsterVo(monsterId, popupRule, at.X, at.Y, layerType)));
    }

    /// <summary>A text goes when the finger lifts, whatever the rule.</summary>
    public void registTextTips(UIWidgetContainer wc, string text, PopupRule rule) =>
        wc.onPress = WhilePressed<TextTipsView>(PopupRule.A_AutoRule, at => TextTipsView.Instance.openView(text, rule, at.X, at.Y));

    public void regiestActivityTips(SysDailyActivityVo? data, UIWidgetContainer container) =>
        container.onClick = data == null ? null : go => ActivityTipsView.Instance.openViewByVO(data, go.Transform.Position.X, go.Transform.Position.Y);

    private static BoolDelegate WhilePressed<T>(PopupRule rule, Action<Vector3> open) where T : BaseView<T>, new() => (go, isDown) =>
    {
        if (isDown) open(go.Transform.Position);
        else if (rule == PopupRule.A_AutoRule) Singleton<T>.Existing?.CloseView();
    };

    private static void SetPress(UIWidgetContainer widget, BoolDelegate? handler)
    {
        if (widget is Button button) button.onPress = handler;
        else widget.onPress = handler;
    }
}
