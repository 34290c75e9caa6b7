namespace Tobrellan.Game.ConfigureTable;

/// <summary>The kinds of customers: voices, and what the special ones do.</summary>
public sealed class CustomerSoundInfoTable : ConfigTable<CustomerSoundInfo>
{
    public string path = "Assets/Audio/Sounds/CustomerSound/custer_voice_{0}_state_{1}";

    public List<CustomerSoundInfo> CustomerSoundInfo { get => Rows; set => Rows = value; }

    /// <summary>Adds the voices to the map of clips, under 10000 + customer x 10 + 1 (enters), 2 (is served) or 3 (leaves).</summary>
    public void InitCustomerSound(Dictionary<int, string> audioPathDict)
    {
        foreach (var customer in Rows)
        {
            if (customer.sound is not { } voices)
                continue;
            var sound = 10000 + (customer.id * 10);
            int[] states = [voices.entered, voices.served, voices.leave];
            for (var state = 1; state <= states.Length; state++)
                if (states[state - 1] != 0)
                    audioPathDict.TryAdd(sound + state, string.Format(path, states[state - 1], state));
        }
    }

    /// <summary>How far customers stray from their voice, as a speed: two who share one and came together would sound as one, twice as loud.</summary>
    public float PitchOf(int customerId)
    {
        const float step = 0.025f;
        var voice = GetCustomerInfoByID(customerId)?.sound?.entered;
        var sharers = 0;
        foreach (var customer in Rows)
        {
            if (customer.id == customerId)
                break;
            if (customer.sound?.entered == voice)
                sharers++;
        }
        return 1 + (sharers % 2 == 0 ? step : -step) * ((sharers + 1) / 2);
    }

    /// <summary>The kind of a guest by the place in the cast.</summary>
    public int GetCustomerIdOfCast(int place) => place < Rows.Count ? Rows[place].id : 0;

    public CustomerSoundInfo? GetCustomerInfoByID(int customerId) => Rows.Find(customer => customer.id == customerId);
    public List<int> GetAllSpecialCustomer() => [.. Rows.Where(customer => customer.specialCustomer == 1).Select(customer => customer.id)];
}
