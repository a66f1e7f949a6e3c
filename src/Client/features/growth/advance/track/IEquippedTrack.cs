namespace com.game.module.Advance;

/// <summary>A track of growth whose companion wears equipment of its own.</summary>
public interface IEquippedTrack
{
    List<PGoods> Worn { get; }
    uint Stage { get; }

    /// <summary>The pieces in the bag that fit a slot.</summary>
    List<PGoods> Candidates(byte pos);

    void PutOn(uint id);
    void TakeOff(uint id);
}
