using System.Numerics;

namespace com.game.module.StarSoul;

/// <summary>A soul on the board. Souls reach round each other, so it is pressed by the cells that it covers, not by its whole square.</summary>
public abstract class Soul_Button(int level) : Button
{
    private const float SnapDistance = 35, GlowScale = 0.7f;

    private Vector2[] v2 = [];
    private Sprite icon = null!;

    /// <summary>Its placement, from 1.</summary>
    public int pos { get; private set; }

    public uint id { get; set; }
    public int[][] grids { get; private set; } = [];

    public virtual void Init()
    {
        grids = SoulStarMode.Instance.getSoulGridByLevel(level);
        v2 = SoulStarMode.Instance.getPos(level);
        icon = FindInChild<Sprite>("icon")!;
        foreach (var cell in Object.Children.Select(static child => child.Get<UIWidgetContainer>()).OfType<UIWidgetContainer>())
        {
            cell.onClick = _ => onClick?.Invoke(Object);
            cell.onPress = (_, isPressed) => onPress?.Invoke(Object, isPressed);
        }
    }

    public int getLevel() => level;

    public void setPos(int pos)
    {
        this.pos = pos;
        Transform.LocalPosition = new(v2[pos - 1], 0);
    }

    public void setIcon(string iconName) => icon.SpriteName = iconName;

    public void setEffect(byte color) => ShowEffect(color switch
    {
        1 => EffectId.UI_EquipColorEffect1, 2 => EffectId.UI_EquipColorEffect2, 3 => EffectId.UI_EquipColorEffect3, 4 => EffectId.UI_EquipColorEffect4, _ => "",
    });

    public void clearEffect() => ShowEffect("");

    private void ShowEffect(string id) => ButtonEffect.Show(FindChild("effectParent")!, id, GlowScale);

    /// <summary>Snaps to a placement nearby whose cells are all free, and tells which; -1 when it is back where it was.</summary>
    public int onDropItem(List<int> tiles)
    {
        var (from, at) = (pos, Transform.LocalPosition.AsVector2());
        setPos(Enumerable.Range(1, v2.Length).FirstOrDefault(to => Vector2.Distance(v2[to - 1], at) <= SnapDistance && grids[to - 1].All(tiles.Contains), from));
        return pos == from ? -1 : pos;
    }
}

public sealed class Soul_1() : Soul_Button(1);

public sealed class Soul_2() : Soul_Button(2);

public sealed class Soul_3() : Soul_Button(3);

public sealed class Soul_4() : Soul_Button(4);

public sealed class Soul_5() : Soul_Button(5);
