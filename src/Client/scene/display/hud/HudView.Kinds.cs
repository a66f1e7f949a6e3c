/*
 * Turns a type of actor and an item name into a template's copy, dressed for that type. AddItem
 * tries its arms from the top, so a named item must stand before the catch-all of its type;
 * "health" for Me has no arm of its own and becomes a name plate. Add makes the copy and ties it
 * to the target, then the helpers write on it or switch parts off. Add gives null while the
 * template is missing or the target is gone, and the helpers pass that null on to the caller.
 */
using System.Numerics;

namespace com.world.bases;

// How the things look that float over each kind of actor.
public partial class HudView
{
    private static readonly Color Yellow = new(1, 0.92156863f, 0.015686275f), Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Something that stays over its target. The name asks for a bar, a bubble or a mark; any other one is written on a plate.</summary>
    public virtual SceneObject? AddItem(string itemName, Transform? target, Type type, int fontSize, Vector3 itemPos = default) => (type, itemName) switch
    {
        (Type.Player or Type.Pet, "health") => Add(HealthGo, target),
        (Type.Me or Type.Player, _) => AddPlayer(itemName, target, fontSize, type == Type.Me),
        (Type.Monster, "gantanhao") => AddMark(target),
        (Type.Monster, "lifeTime") => Add(LifeTimeGo, target),
        (Type.Monster, "monsterName") => Write(Add(NicknameGo, target), null, Grey, 14, -15),
        (Type.Monster, "monsterNickName") => Write(Add(MonsterNickNameGo, target), null, null, 0, 12),
        (Type.Monster or Type.Pet, "msg") => AddSpeech(target),
        (Type.Monster, _) => Add(HealthGo, target),
        (Type.Npc, "fb_Num") => Write(Add(Fb_NPCNumGo ?? NicknameGo, target), "", Yellow, fontSize, -10),
        (Type.Npc, _) => Write(Add(NicknameGo, target), itemName, Yellow, fontSize, -10),
        (Type.Pet, _) => Write(Add(NicknameGo, target), itemName, Color.White, fontSize, -30),
        (Type.MapPoint, "player_num") => Write(Add(NicknameGo, target), "", ColorConst.WHITE_COLOR, fontSize, 85, TextAlignment.Left),
        (Type.MapPoint, _) => Write(Add(NicknameGo, target), itemName, ColorConst.GREEN_HIGH_COLOR, fontSize, -40),
        (Type.Text, _) => WriteAt(Write(Add(NicknameGo, target), itemName, Color.White, fontSize, 0), itemPos),
        (Type.DropItem, _) => Write(Add(NicknameGo, target), itemName, Color.White, fontSize, 45),
        (Type.Elf, _) => Write(Add(ElfNicknameGo, target), itemName, Yellow, fontSize, -10),
        (Type.Dancer, _) => Write(Add(DancerNicknameGo, target), itemName, Color.White, 0, null),
        _ => null,
    };

    /// <summary>
    /// The colour is set only for the player at this client; other players keep the one of the
    /// template.
    /// </summary>
    private SceneObject? AddPlayer(string name, Transform? target, int fontSize, bool isMe)
    {
        if (Add(PlayerNicknameGo, target) is not { } plate) return null;
        if (plate.Get<Label>("obj/Panel/label") is { } label)
        {
            label.Text = name;
            label.FontSize = fontSize;
            if (isMe) label.Color = ColorConst.GOLD_COLOR;
        }
        plate.Get<Label>("obj/namepos")?.Text = name;
        return plate;
    }

    /// <summary>An exclamation mark without the bubble.</summary>
    private SceneObject? AddMark(Transform? target)
    {
        var item = Add(BossMsgGo, target);
        // Only the widgets of the direct children are switched off; their objects stay active.
        foreach (var part in item?.Children ?? [])
            if (part.Name != "gantanhao") part.Get<Widget>()?.Enabled = false;
        return item;
    }

    /// <summary>A bubble without the mark.</summary>
    private SceneObject? AddSpeech(Transform? target)
    {
        var item = Add(BossMsgGo, target);
        // The mark is switched off twice, as object and as widget, so activating the object alone
        // does not bring it back.
        item?.Find("gantanhao")?.SetActive(false);
        item?.Get<Widget>("gantanhao")?.Enabled = false;
        item?.Get<Widget>("emoji")?.Enabled = false;
        return item;
    }

    /// <summary>Fills the first label; what is not given stays as the template has it.</summary>
    private static SceneObject? Write(SceneObject? item, string? text, Color? color, int size, float? y, TextAlignment alignment = TextAlignment.Automatic)
    {
        // Inactive labels are searched too. An item without a label goes back unchanged, and a
        // missing item as null.
        if (item?.GetBelow<Label>(includeInactive: true) is not { } label) return item;
        // Null keeps the template's text, while "" empties it, as for "fb_Num" and "player_num",
        // which start blank.
        if (text != null) label.Text = text;
        if (color is { } ink) label.Color = ink;
        if (size > 0) label.FontSize = size;
        if (alignment != TextAlignment.Automatic) label.Alignment = alignment;
        // Only the height changes. A given 0 is a real height; null leaves the label where it was.
        if (y is { } height) label.Transform.LocalPosition = label.Transform.LocalPosition with { Y = height };
        return item;
    }

    /// <summary>
    /// Replaces the whole local position, including the height Write has just set, so it has to run
    /// after Write.
    /// </summary>
    private static SceneObject? WriteAt(SceneObject? item, Vector3 place)
    {
        item?.GetBelow<Label>(includeInactive: true)?.Transform.LocalPosition = place;
        return item;
    }
}
