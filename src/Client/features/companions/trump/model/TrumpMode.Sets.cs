namespace com.game.module.Trump;

// The assists of a formation set: the key is the place, from 1, and the value the treasure.
public sealed partial class TrumpMode
{
    public const uint MAX_ASSIST = 6;

    /// <summary>No leader unlocks a place yet.</summary>
    public uint GetMaxAssistCount(uint id) => 0;

    public bool CheckAssistUnlock(uint num, uint evolution, int[] evolutions) => evolutions is not [] && evolutions.Count(one => one >= evolution) >= num;

    public void SortByPos(List<PKeyValue> list) => list.Sort(static (a, b) => a.key.CompareTo(b.key));

    public PTrumpSet ClonePTrumpSet(PTrumpSet set) =>
        new() { set = set.set, mainId = set.mainId, assistList = set.assistList.ConvertAll(static place => new PKeyValue { key = place.key, val = place.val }) };

    public void RemoveFromList(List<PKeyValue>? list, PKeyValue? kv)
    {
        if (kv != null) list?.Remove(kv);
    }

    public void RemoveFromList(List<PKeyValue>? list, uint id) => RemoveFromList(list, FindFromList(list, id));

    public PKeyValue? FindFromListByPos(List<PKeyValue>? list, uint pos) => list?.Find(place => place.key == pos);

    public PKeyValue? FindFromList(List<PKeyValue>? list, uint id) => list?.Find(place => place.val == id);
}
