namespace Tobrellan.Services;

/// <summary>A gift. Its data are counts by the ids of items.</summary>
public sealed record BackendItem(string ItemInstanceId, string DisplayName, Dictionary<string, string> CustomData);

public sealed record BackendInventory(List<BackendItem> Items);
